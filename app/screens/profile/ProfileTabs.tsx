import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PillTabs } from '../../components/basics/PillTabs';
import { TagButton } from '../../components/basics/TagButton';
import { Touchable } from '../../components/basics/Touchable';
import { Figure } from '../../components/members/Figures';
import { figuresOf } from '../../components/members/memberFigures';
import type { ItemsSummary, UserProfile } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { type ItemsTab, openFilter } from './activityRules';
import type { Look } from './ItemList';
import { countsOf, filtersOf } from './profileRules';

interface Props {
  member: UserProfile;
  isMine: boolean;
  summary?: ItemsSummary;
  tab: ItemsTab;
  filter: string;
  /** Is told of presses on what is chosen already, too. */
  onShow: (tab: ItemsTab, filter?: string) => void;
  look: Look;
  onLook: (look: Look) => void;
}

/** Switches between a member's gifts and wishes, and filters them. */
export function ProfileTabs({ member, isMine, summary, tab, filter, onShow, look, onLook }: Props) {
  const counts = countsOf(member);
  // The gifts that others have asked for count among their wishes, though no filter lists them.
  const figures = isMine ? counts : figuresOf(member);
  const tabs = (['gifts', 'wishes'] as const).map((key) => ({
    key,
    content: <Figure dark of={key} {...figures[key]} />,
    badge: counts[key].process,
  }));
  const filters = filtersOf(tab, counts, isMine, summary);
  const chosen = filter === 'all' ? openFilter[tab] : filter;
  // The last one lies beyond the edge, and the page may open with it.
  const isLast = filters.at(-1)?.filter === chosen;
  const strip = useRef<ScrollView>(null);
  useEffect(() => {
    if (isLast) strip.current?.scrollToEnd({ animated: false });
  }, [isLast]);
  return (
    <>
      <View style={styles.tabs}>
        <PillTabs
          tabs={tabs}
          selected={tab}
          onPress={(pressed) => onShow(pressed, pressed === tab ? filter : undefined)}
        />
      </View>
      <ScrollView
        // The filters of each tab show from their start.
        key={tab}
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.filters}
      >
        <Touchable
          aria-label={trans(look === 'grid' ? 'spoken.asList' : 'spoken.asGrid')}
          hitSlop={4}
          onPress={() => onLook(look === 'grid' ? 'list' : 'grid')}
          style={styles.look}
        >
          {look === 'grid' ? <Bars /> : <Squares />}
        </Touchable>
        {filters.map((one) => (
          <TagButton
            key={one.filter}
            label={one.label}
            selected={one.filter === chosen}
            onPress={() => onShow(tab, one.filter)}
          />
        ))}
      </ScrollView>
    </>
  );
}

const Bars = () => (
  <View style={styles.bars}>
    <View style={styles.bar} />
    <View style={styles.bar} />
    <View style={styles.bar} />
  </View>
);
const Squares = () => (
  <View style={styles.squares}>
    <View style={styles.square} />
    <View style={styles.square} />
    <View style={styles.square} />
    <View style={styles.square} />
  </View>
);

const { horizontal } = Metrics.scale;
const { baseSpacing } = Metrics.grid;
const ink = { backgroundColor: Colors.darkgray };
const styles = StyleSheet.create({
  tabs: { paddingHorizontal: baseSpacing, paddingTop: 5 },
  filters: { padding: baseSpacing, paddingRight: baseSpacing - horizontal(8), paddingVertical: 14 },
  look: {
    width: horizontal(44),
    height: horizontal(36),
    marginRight: horizontal(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: horizontal(18),
    backgroundColor: Colors.lightergray,
  },
  bars: { gap: 3.5, width: 17 },
  bar: { ...ink, height: 2.5, borderRadius: 2 },
  squares: { flexDirection: 'row', flexWrap: 'wrap', gap: 2, width: 16 },
  square: { ...ink, width: 7, height: 7, borderRadius: 1.5 },
});
