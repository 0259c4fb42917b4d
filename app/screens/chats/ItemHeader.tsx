import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { type Role, roleLooks, stageOf } from '../../core/exchange';
import type { RequestStatus } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

type Props = {
  status?: RequestStatus;
  role: Role;
  /** Stands after the status. */
  note?: string;
};

/** The band over a chat that tells how far its exchange has come. */
export function ItemHeader({ status, role, note }: Props) {
  const { label, progress } = stageOf(status);
  const { color, icon } = roleLooks[role];
  const width = useGrowth(progress);
  return (
    <Box types="row white padded-horizontal" style={styles.band}>
      <Box types="grow">
        <SText cls={`size14 ${color}`} numberOfLines={1}>
          {[trans(label[role]), note].filter(Boolean).join(' ')}
        </SText>
        <Box
          accessible
          role="progressbar"
          aria-label={trans('spoken.progress')}
          aria-valuenow={progress}
          aria-valuemin={0}
          aria-valuemax={100}
          types="middle"
          style={styles.way}
        >
          <Box types="gray" style={styles.track} />
          <Animated.View style={[styles.bar, { width, backgroundColor: Colors[color] }]} />
        </Box>
      </Box>
      <Box types={`center-all circle ${color}-faded`} style={styles.badge}>
        <Icon name={icon} size={20} color={Colors[color]} />
      </Box>
    </Box>
  );
}

/** A width that grows from nothing once the screen stands, and then with each step. */
function useGrowth(percentage: number) {
  const [value] = useState(() => new Animated.Value(0));
  const delay = useRef(500);
  useEffect(() => {
    const growth = Animated.timing(value, {
      toValue: percentage,
      delay: delay.current,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: false, // The width can't do with it.
    });
    growth.start(() => {
      delay.current = 0;
    });
    return () => growth.stop();
  }, [value, percentage]);
  return value.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });
}

const { vertical, horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  band: { height: vertical(60), gap: Metrics.grid.baseSpacing },
  way: { height: 5, marginTop: 8 },
  track: { height: 2 },
  bar: { position: 'absolute', height: 5, borderRadius: 5 },
  badge: { width: horizontal(36), height: horizontal(36) },
});
