import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { trans } from '../../core/texts/trans';
import { AreaMap } from '../../platform/AreaMap';
import { Touchable } from '../basics/Touchable';

/** A map that can only be pressed, as a whole. */
export const StillMap = ({ onPress, style, ...map }: ComponentProps<typeof AreaMap>) => (
  <Touchable aria-label={onPress && trans('spoken.openMap')} onPress={onPress} style={style}>
    <View style={styles.still}>
      <AreaMap {...map} isStill style={styles.still} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({ still: { flex: 1, pointerEvents: 'none' } });
