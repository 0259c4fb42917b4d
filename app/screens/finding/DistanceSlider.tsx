import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SText } from '../../components/basics/SText';
import { trans } from '../../core/texts/trans';
import { RangeSlider } from '../../platform/RangeSlider';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { distanceText, farthest, nearest, radiusOf, shareOf } from './distance';

interface Props {
  /** The radius of the search, in kilometres. */
  value: number;
  /** Is told the radius once the thumb is released. */
  onSlidingComplete: (radius: number) => void;
}

/** Chooses how far away a search reaches. */
export function DistanceSlider({ value, onSlidingComplete }: Props) {
  /** Where the thumb is while it moves. */
  const [sliding, setSliding] = useState<number>();
  const shown = sliding ?? value;
  const text = distanceText(shown);
  function release(distance: number) {
    setSliding(undefined);
    onSlidingComplete(radiusOf(distance));
  }
  return (
    <View style={styles.place}>
      <View style={styles.track}>
        <View style={[styles.label, { left: `${100 * shareOf(shown)}%` }]}>
          <SText cls="size14 accent center" numberOfLines={1}>
            {text}
          </SText>
        </View>
      </View>
      <RangeSlider
        value={Math.min(value, farthest)}
        minimum={nearest}
        maximum={farthest}
        color={Colors.red}
        restColor={Colors.gray}
        label={trans('finder.headerSection.distance')}
        valueText={text}
        onChange={setSliding}
        onRelease={release}
      />
    </View>
  );
}

const labelWidth = 80;
const thumb = 16;
const styles = StyleSheet.create({
  // The label has room over both ends.
  place: {
    paddingTop: 14,
    paddingHorizontal: Metrics.grid.baseSpacing + labelWidth / 2 - thumb / 2,
  },
  // The middle of the thumb never reaches the ends.
  track: { height: Metrics.scale.horizontal(18) + 5, marginHorizontal: thumb / 2 },
  label: { position: 'absolute', width: labelWidth, marginLeft: -labelWidth / 2 },
});
