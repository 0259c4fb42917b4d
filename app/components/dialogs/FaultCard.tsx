import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Fault } from '../lists/Fault';

/** Stands in the place of a dialog that can't be drawn. */
export const FaultCard = (ways: ComponentProps<typeof Fault>) => (
  <View style={styles.backdrop}>
    <View role="dialog" aria-modal style={styles.card}>
      <Fault {...ways} leave={trans('modal.closeBtn')} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: Metrics.grid.baseSpacing,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  card: { borderRadius: 16, backgroundColor: Colors.white },
});
