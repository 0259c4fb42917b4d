/*
 * Lists who may see an item as rows to tick and reports each change through onChange. No copy of
 * the choice is kept: the ticks are drawn from seen, and the functions in toggles work out from it
 * which fields change. The row for groups opens a picker, whose state useGroupPicker holds
 * together with the way to the screen for a new group and back.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SText } from '../../components/basics/SText';
import { CardRows } from '../../components/lists/CardRows';
import { ListItemV2 } from '../../components/lists/ListItemV2';
import type { Group } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';
import { GroupPicker } from './GroupPicker';
import { isPublic, newGroupIn, toggles, type Visibility } from './visibility';

export interface VisibilityProps {
  seen: Visibility;
  /** Offers to show the gift only to those whose wishes it is offered for. */
  isForWish: boolean;
  /** The item has been promised: who sees it stays as it is. */
  isLocked: boolean;
  /**
   * Gets just the fields that change, so the owner has to merge them into its own visibility, as
   * PublishForm does.
   */
  onChange: (change: Partial<Visibility>) => void;
}

/** Asks who may see an item. */
export function VisibilityChooser({ seen, isForWish, isLocked, onChange }: VisibilityProps) {
  const picker = useGroupPicker(seen, onChange);
  const { length: count } = seen.visibleForGroups;
  // Spread first in each row, so that a row can replace a value after it. The row for friends does
  // so with disabled, as it can be ticked only while the item is private and not locked.
  const tick = { noWrapperStyle: true, checkbox: true, disabled: isLocked };
  return (
    <>
      <SText role="heading" cls="size20 semibold" style={styles.heading}>
        {trans('publish.menu.visibility.whoYouWant')}
      </SText>
      <CardRows style={styles.card}>
        <ListItemV2
          {...tick}
          title={trans('publish.menu.visibility.seenByAll')}
          checked={isPublic(seen)}
          onPressCheckbox={() => onChange(toggles.everyone(seen))}
        />
        <ListItemV2
          {...tick}
          title={trans('publish.menu.visibility.yourFriends')}
          checked={seen.visibleForFriends}
          disabled={isLocked || !seen.private}
          onPressCheckbox={() => onChange(toggles.friends(seen))}
        />
        <ListItemV2
          {...tick}
          title={
            count
              ? trans('publish.menu.visibility.highlightInNGroups', { count })
              : trans('publish.menu.visibility.highlightInGroups')
          }
          checked={count > 0}
          onPress={picker.open}
        />
        {isForWish && (
          <ListItemV2
            {...tick}
            title={trans('publish.menu.visibility.highlightInOffers')}
            checked={seen.visibleOnlyForOffers}
            onPressCheckbox={() => onChange(toggles.onlyForOffers(seen))}
          />
        )}
      </CardRows>
      <GroupPicker {...picker.props} />
    </>
  );
}

/** The choice of groups, which also leads to a new one: that one is chosen when the member returns. */
function useGroupPicker(seen: Visibility, onChange: VisibilityProps['onChange']) {
  const { push } = useNavigation();
  const groups = useSelector(({ myProfile }) => myProfile.myGroups);
  const [visible, setVisible] = useState(false);
  /** The groups that there were when the member set out to make one. */
  const [before, setBefore] = useState<Group[]>();
  // Stays undefined until the member sets out to make a group. From then on each render compares
  // the groups with the earlier ones: with A and B before and A, B and C now, C is the new one.
  const made = before && newGroupIn(groups, before);

  const toggle = (group: Group) => onChange(toggles.group(seen, group));
  // An effect event reads the latest seen and onChange without being a dependency of the effect.
  // Clearing the earlier groups makes made undefined again, so a later change of the list does not
  // toggle the same group once more.
  const choose = useEffectEvent((group: Group) => {
    setBefore(undefined);
    toggle(group);
  });
  // Waits for the new group to turn up in the store, not for its screen to close, since the list
  // may be updated at another moment than the return.
  useEffect(() => {
    if (made) choose(made);
  }, [made]);

  return {
    open: () => setVisible(true),
    props: {
      visible,
      groups,
      chosen: seen.visibleForGroups,
      onToggle: toggle,
      dismiss: () => setVisible(false),
      // Keeps the groups as they are before the other screen opens, as the list to compare with
      // later. The callback handed to that screen opens the picker again.
      onCreate() {
        setVisible(false);
        setBefore(groups);
        push('Group', { callback: () => setVisible(true) });
      },
    },
  };
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  heading: { margin: baseSpacing, marginTop: 24 },
  card: { marginHorizontal: baseSpacing, marginBottom: baseSpacing },
});
