/*
 * Leads through the tips that are left, each in a bubble over its picture of the home screen. The
 * stored step decides once, on mounting, which tips are shown, and a local index walks through
 * them. Each move but the last stores the progress, so that a later visit can start further on.
 * After the last tip, or if none is left, the wizard moves on.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { analytics } from '../../core/analytics/analytics';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import wizard from '../../state/wizard';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { tipsFrom } from './tips';

const { TUTORIAL } = analytics.events.wizard;

/** Explains the home screen, one thing after the other, over pictures of it. */
export default function WizardTutorialScreen() {
  const dispatch = useDispatch();
  const step = useSelector((state) => state.myProfile.profile?.onboarding?.tutorial_step) ?? 0;
  // Kept from the first render, because the stored step changes along the way. Cutting the list
  // anew each time would skip tips, as the index grows too.
  const [tips] = useState(() => tipsFrom(step));
  const [index, setIndex] = useState(0);
  // With a stored step of 2 the list is 'two' and 'three', and index 0 shows 'two'.
  const tip = tips[index];
  useEffect(() => {
    // A stored step of 4 leaves no tip: the page stays dark and the wizard moves on by itself.
    if (!tip) dispatch(wizard.navigateToNextIfNeeded());
  }, [tip, dispatch]);

  function goOn() {
    const next = index + 1;
    // The index stays at the last tip here. Raising it would leave no tip, and the effect above
    // would move the wizard on a second time.
    if (next === tips.length) return dispatch(wizard.navigateToNextIfNeeded());
    dispatch(myProfile.updateOnboarding({ tutorial_step: step + 1 }));
    // There are three tips at most and the last move has returned above, so this is 1 or 2. It
    // counts moves in this visit, not the number of the tip.
    analytics.trackEvent(TUTORIAL[next as 1 | 2]);
    setIndex(next);
  }
  return (
    <View style={styles.page}>
      {tip && (
        <View style={styles.home}>
          <Image source={Images.preview[tip]} style={styles.picture} />
          <View style={[styles.bubble, places[tip]]}>
            <View style={[styles.arrow, arrows[tip]]} />
            <SText role="heading" cls="size18 semibold center">
              {titled(`wizard.tutorial.tips.${tip}`).title}
            </SText>
            <SText cls="size14 center">{titled(`wizard.tutorial.tips.${tip}`).text}</SText>
            <RoundButton
              types="outline xsmall semibold pb0"
              text={trans('wizard.tutorial.btn')}
              onPress={goOn}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const { horizontal } = Metrics.scale;
const { screenWidth } = Metrics;
/**
 * Keeps the pictures' proportions of 750 to 1334 at the full width of the screen: 375 gives 667.
 * The bubbles are placed by fractions of this height, so they stay at the same spot of the
 * picture.
 */
const height = (1334 * screenWidth) / 750;
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.darkblack },
  home: { height },
  picture: { width: screenWidth, height },
  bubble: {
    position: 'absolute',
    alignItems: 'center',
    gap: 12,
    padding: horizontal(20),
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  arrow: {
    position: 'absolute',
    width: 20,
    height: 20,
    backgroundColor: Colors.white,
    transform: [{ rotate: '45deg' }],
  },
});
const narrow = { width: horizontal(255), left: screenWidth / 2 - horizontal(122.5) };
/** Beside what each tip is about. */
const places = StyleSheet.create({
  one: { top: 0.5 * height, left: Metrics.grid.baseSpacing, right: Metrics.grid.baseSpacing },
  two: { ...narrow, top: 0.05 * height },
  three: { ...narrow, bottom: 0.14 * height },
});
/**
 * The arrow is a square turned by 45 degrees. Shifted 7 beyond the edge, its corner sticks out by
 * about 11 and the rest merges with the bubble. The first points up, the others down.
 */
const arrows = StyleSheet.create({
  one: { top: -7, left: '47.5%' },
  two: { bottom: -7 },
  three: { bottom: -7 },
});
