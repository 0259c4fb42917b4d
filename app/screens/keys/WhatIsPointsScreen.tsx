/*
 * Shows a picture, a title and four translated paragraphs over one button that leads back. On
 * mounting it reports an analytics event and sets whatIsPoints in the profile's meta, so the
 * showing counts as seen, whether or not the button is pressed.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Explanation } from '../../components/basics/Explanation';
import { analytics } from '../../core/analytics/analytics';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { Metrics } from '../../theme/metrics';

const paragraphs = ['one', 'two', 'three', 'four'] as const;

/** Explains what keys are. Seen once, it doesn't come by itself again. */
export default function WhatIsPointsScreen() {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const meta = useSelector((state) => state.myProfile.meta);
  // The update spreads the whole meta, so it needs the latest one. An effect event reads it
  // without making it a dependency; as a dependency, the change made by this very dispatch could
  // run the effect again.
  const remember = useEffectEvent(() => {
    dispatch(myProfile.updateMeta({ ...meta, whatIsPoints: true }));
  });
  useEffect(() => {
    analytics.trackEvent(analytics.events.myPoints.omit);
    remember();
  }, []);
  return (
    <Explanation
      title={trans('whatIsPoints.title')}
      picture={<Image source={Images.key} style={styles.key} />}
      paragraphs={paragraphs.map((name) => trans(`whatIsPoints.description.${name}`))}
      button={trans('whatIsPoints.btnOk')}
      onPress={back}
    />
  );
}

const side = Metrics.scale.horizontal(40);
const styles = StyleSheet.create({ key: { width: side, height: side } });
