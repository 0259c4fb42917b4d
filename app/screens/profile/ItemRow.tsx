import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import { Card } from '../../components/basics/Card';
import { Icon } from '../../components/basics/Icon';
import { Label } from '../../components/basics/Label';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { formatDate } from '../../core/format';
import type { ActivityItem } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Picture } from '../../platform/Picture';
import { BasicStyles } from '../../theme/basicStyles';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { drawerOf, type ListOf, progressOf, type Tool, tagOf, toolsOf } from './activityRules';

/** What a touch on an item of a list does. Functions that stay the same spare the rows that stand. */
export interface ItemActions {
  open: (item: ActivityItem) => void;
  use?: (tool: Tool, item: ActivityItem) => void;
  /** Shows who asks for the gift, or offers something for the wish. */
  openInterested?: (item: ActivityItem) => void;
  unlike?: (item: ActivityItem) => void;
}
export interface ItemProps {
  item: ActivityItem;
  list: ListOf;
  actions: ItemActions;
  /** Shows how far the exchange has come. */
  hasProgress?: boolean;
}

const tools = {
  delete: { icon: 'trash', label: trans('product.deleteModal.btn') },
  reactivate: { icon: 'video-restart', label: trans('product.reactivate') },
  edit: { icon: 'edit', label: trans('edit') },
} as const;
const drawers = {
  requests: 'myActivity.gifts.requests',
  offers: 'myActivity.wishes.offers',
  handshakes: 'myActivity.gifts.giftedLong',
} as const;

/** A gift or a wish in a member's own list, with what can be done about it. */
export const ItemRow = memo(function ItemRow({ item, list, actions, hasProgress }: ItemProps) {
  const tag = tagOf(item, list);
  const drawer = drawerOf(item, list);
  const drawerText = drawer && trans(drawers[drawer.of], { count: drawer.count });
  const color = item.expired ? 'darkgray' : list.tab === 'gifts' ? 'orange' : 'pink';
  return (
    <View style={styles.row}>
      <Card style={styles.card}>
        {hasProgress && (
          <View
            style={[styles.progress, { width: progressOf(item), backgroundColor: Colors[color] }]}
          />
        )}
        <Touchable onPress={() => actions.open(item)} style={styles.item}>
          <View>
            <Picture
              source={item.photo ? { uri: item.photo } : Images.productDefault}
              style={styles.photo}
            />
            {item.expired && list.tab === 'gifts' && <View style={styles.veil} />}
          </View>
          <View style={styles.text}>
            <SText cls="size10 secondary" style={styles.date}>
              {formatDate(item.date).toUpperCase()}
            </SText>
            <SText cls="size18 semibold" numberOfLines={1}>
              {item.title}
            </SText>
            {tag && <Label small {...tag} style={styles.tag} />}
          </View>
        </Touchable>
        <View style={styles.tools}>
          {toolsOf(item, list).map((tool) => (
            <Touchable
              key={tool}
              aria-label={`${tools[tool].label}: ${item.title}`}
              onPress={() => actions.use?.(tool, item)}
              style={styles.tool}
            >
              <Icon name={tools[tool].icon} size={16} color={Colors.darkgray} />
            </Touchable>
          ))}
        </View>
      </Card>
      {drawer && (
        <Touchable
          aria-label={`${drawerText}: ${item.title}`}
          onPress={() =>
            (drawer.of === 'handshakes' ? actions.open : actions.openInterested)?.(item)
          }
          style={styles.drawer}
        >
          <SText cls="size14 semibold">{drawerText}</SText>
          <Icon name="chevron-right" size={12} color={Colors.darkgray} />
        </Touchable>
      )}
    </View>
  );
});

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const [card, gap, drawer] = [horizontal(96), 14, 44];
/** What a row takes, which a list needs not measure then. */
export const itemRowHeight = (item: ActivityItem, list: ListOf) =>
  card + gap + (drawerOf(item, list) ? drawer : 0);

/** Browsers then neither lay out nor paint the cards that are out of sight. */
const web = { contentVisibility: 'auto' };
/** It slips out from under the card. */
const slip = 8;
const styles = StyleSheet.create({
  row: { paddingHorizontal: baseSpacing, paddingBottom: gap },
  card: { zIndex: 1, height: card, ...web },
  progress: { position: 'absolute', top: 0, left: 0, height: 4, borderTopLeftRadius: 10 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 14, height: card, padding: 12 },
  photo: { ...BasicStyles.sizeRounded(72), backgroundColor: Colors.gray },
  veil: {
    ...StyleSheet.absoluteFill,
    borderRadius: BasicStyles.sizeRounded(72).borderRadius,
    backgroundColor: Colors.whiteFadded,
  },
  text: { flex: 1 },
  date: { height: 20, letterSpacing: 1 },
  tag: { marginTop: 6 },
  tools: { position: 'absolute', top: 2, right: 2, flexDirection: 'row' },
  tool: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  drawer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: drawer + slip,
    marginTop: -slip,
    marginHorizontal: 12,
    paddingTop: slip,
    paddingHorizontal: 14,
    borderWidth: thinLine,
    borderColor: Colors.gray,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: Colors.white,
  },
});
