import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { rankPicture } from '../../assets/images';
import { rankOf } from '../../core/karma';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { SText } from '../basics/SText';

type Props = {
  /** "Karma 3" */
  karmaLevel?: string;
  availableBalance?: number;
  /** How far to the left it lies while it is folded: behind what it unfolds from. */
  foldedBy?: number;
  style?: StyleProp<ViewStyle>;
};

const { horizontal } = Metrics.scale;

/** The member's karma level and keys, in a pill that unfolds when it is first shown. */
export function KarmaBadge({ karmaLevel, availableBalance = 0, foldedBy = 0, style }: Props) {
  const [{ width, picture, text }] = useState(() => ({
    width: new Animated.Value(horizontal(30)),
    picture: new Animated.Value(0),
    text: new Animated.Value(0),
  }));
  useEffect(() => {
    const step = (value: Animated.Value, toValue: number, delay = 0) =>
      Animated.timing(value, {
        toValue,
        delay,
        duration: 300,
        easing: Easing.linear,
        useNativeDriver: false, // The width can't do with it.
      });
    const unfolding = Animated.sequence([
      step(width, horizontal(120), 1000),
      step(picture, 1),
      step(text, 1),
    ]);
    unfolding.start();
    return () => unfolding.stop();
  }, [width, picture, text]);
  const translateX = width.interpolate({
    inputRange: [horizontal(30), horizontal(120)],
    outputRange: [-foldedBy, 0],
  });
  return (
    <Animated.View style={[styles.pill, { width, transform: [{ translateX }] }, style]}>
      <Animated.Image
        source={rankPicture(rankOf(karmaLevel))}
        style={[styles.picture, { opacity: picture }]}
      />
      <Animated.View style={{ opacity: text }}>
        <SText cls="size13 bold" numberOfLines={1}>
          {karmaLevel || 'Karma 1'}
        </SText>
        <SText cls="size12 secondary" numberOfLines={1}>
          {trans('myPoints.points', { count: availableBalance })}
        </SText>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 40,
    paddingLeft: 3,
    paddingRight: 10,
    borderRadius: 20,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  picture: BasicStyles.sizeRounded(34, undefined, true),
});
