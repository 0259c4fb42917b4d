import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { ItemCount } from '../../components/basics/ItemCount';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import type { ExchangeCounts, MonthlyExchangeCount } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { columnsOf, fillUp, monthsInView, nameOf, viewFrom } from './months';

/** How often a member has exchanged, as giver and as receiver. */
export const Counts = ({ total = 0, byProduct = 0, byWish = 0 }: Partial<ExchangeCounts>) => (
  <Box types="row" style={styles.counts}>
    <SText cls="size16 semibold">{total}</SText>
    <Box types="row push-right" style={styles.count}>
      <ItemCount of="gifts" count={byProduct} cls="size14" />
      <Icon name="gift" size={16} color={Colors.orange} />
    </Box>
    <Box types="row push-right" style={styles.count}>
      <ItemCount of="wishes" count={byWish} cls="size14" />
      <Icon name="wish" size={16} color={Colors.pink} />
    </Box>
  </Box>
);

/** Six months of exchanges, given the latest first, and the counts of the selected one. */
export function MonthsChart({ months }: { months: MonthlyExchangeCount[] }) {
  const [{ selected, first }, setView] = useState({ selected: 0, first: 0 });
  const all = fillUp(months);
  const month = all[selected] as MonthlyExchangeCount;
  const select = (next: number) => setView({ selected: next, first: viewFrom(first, next) });
  const step = (by: 1 | -1) => {
    const next = selected + by;
    return next >= 0 && next < months.length ? () => select(next) : undefined;
  };
  const columns = columnsOf(all).slice(first, first + monthsInView);
  return (
    <>
      <Box types="row hr-t" style={styles.month}>
        <SText cls="size14 secondary" numberOfLines={1}>
          {nameOf(month)}
        </SText>
        <Counts {...month} />
      </Box>
      <Box types="row" style={styles.chart}>
        <Step name="chevron-left" label={trans('spoken.previousMonth')} onPress={step(1)} />
        <View style={styles.columns}>
          {columns.map((column, at) => (
            <Column
              key={column.date}
              {...column}
              isSelected={months.length > 0 && first + at === selected}
            />
          ))}
        </View>
        <Step name="chevron-right" label={trans('spoken.nextMonth')} onPress={step(-1)} />
      </Box>
    </>
  );
}

interface StepProps {
  name: 'chevron-left' | 'chevron-right';
  label: string;
  onPress?: () => void;
}
const Step = ({ name, label, onPress }: StepProps) => (
  <Touchable
    aria-label={label}
    aria-disabled={!onPress}
    onPress={onPress}
    style={[styles.step, !onPress && styles.off]}
  >
    <Icon name={name} size={16} color={Colors.red} />
  </Touchable>
);

type ColumnProps = ReturnType<typeof columnsOf>[number] & { isSelected: boolean };
const Column = ({ label, height, wishes, gifts, isSelected }: ColumnProps) => (
  <View style={styles.column}>
    <View style={styles.room}>
      <View style={[styles.bar, { height: `${height}%` }]}>
        {wishes > 0 && <View style={[styles.wishes, { flexGrow: wishes }]} />}
        {gifts > 0 && <View style={[styles.gifts, { flexGrow: gifts }]} />}
        {wishes + gifts === 0 && <View style={styles.nothing} />}
      </View>
    </View>
    <SText cls={`size10 ${isSelected ? 'semibold' : 'secondary'}`}>{label}</SText>
  </View>
);

const styles = StyleSheet.create({
  counts: { gap: 6 },
  // Both lines agree, and have room for three digits.
  count: { gap: 5, width: Metrics.scale.horizontal(46) },
  month: { marginTop: 12, paddingTop: 12 },
  chart: { marginTop: 6, marginHorizontal: -16 },
  step: { width: 44, height: 84, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  // The latest month stands at the right.
  columns: { flex: 1, flexDirection: 'row-reverse' },
  column: { flex: 1, alignItems: 'center', gap: 10 },
  room: { height: 84, justifyContent: 'flex-end' },
  bar: { width: 6, gap: 2, borderRadius: 3, overflow: 'hidden' },
  wishes: { backgroundColor: Colors.pink },
  gifts: { backgroundColor: Colors.orange },
  nothing: { flex: 1, backgroundColor: Colors.darkiergray },
});
