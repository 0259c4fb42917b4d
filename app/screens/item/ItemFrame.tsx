import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { IconName } from '../../assets/glyphs';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { Overlay } from '../../components/basics/Overlay';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { Missing } from '../../components/dialogs/Missing';
import { PrivateItem } from '../../components/items/PrivateItem';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { run } from '../../core/kit/runner';
import type { Glimpse, Ref } from '../../core/navigator/params';
import { trans } from '../../core/texts/trans';
import { useFocus, useHeader, useNavigation } from '../../navigation/screen';
import { useActionSheet } from '../../platform/actionSheet';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { ItemGlimpse } from './ItemGlimpse';
import { type HeaderButton, headerButtonsOf, isMine, viewOf } from './itemRules';
import type { AnyItem, ItemKind } from './kinds';
import { ReportDialog } from './ReportDialog';
import { useItem } from './useItem';

interface Props<Of extends AnyItem> {
  kind: ItemKind<Of>;
  /** What the route names, with what its opener knows of it. */
  given: Ref & Glimpse;
  /** Reloads the list that the item was opened from. */
  refresh?: () => void;
  /** What the page tells of the item. */
  children: (item: Of, mine: boolean) => ReactNode;
  footer: (item: Of) => ReactNode;
}

/** The page of a gift or a wish: loads it, and holds what all of them do alike. */
export function ItemFrame<Of extends AnyItem>({
  kind,
  given,
  refresh,
  children,
  footer,
}: Props<Of>) {
  const dispatch = useDispatch();
  const { push } = useNavigation();
  const { item, isGone, hasFailed, load } = useItem(kind, given);
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const groups = useSelector(({ myProfile }) => myProfile.myGroups);
  useFocus(() => void dispatch(myProfile.getMyGroups()));
  const viewer = { me, groups };
  const actions = useItemActions(kind, item, load, refresh);
  // The list that led here still shows it.
  const takeOut = useEffectEvent(() => refresh?.());
  useEffect(() => {
    if (isGone) takeOut();
  }, [isGone]);
  const view = isGone ? 'missing' : item && viewOf(item, viewer);
  useHeader({
    title: view === 'missing' ? '' : item ? kind.nameOf(item) : (given.name ?? '...'),
    headerRight: item && (
      <HeaderButtons
        names={headerButtonsOf(item, viewer, kind.isClosed(item))}
        actions={actions.perform}
      />
    ),
  });

  if (view === 'missing') {
    return (
      <>
        <ItemGlimpse />
        <Missing type={kind.type} />
      </>
    );
  }
  if (!item) {
    if (hasFailed) return <LoadFailed onRetry={load} />;
    return <ItemGlimpse given={given} isWish={kind.type === 'wish'} />;
  }
  if (view === 'private') {
    const { user } = item;
    return (
      <PrivateItem
        type={kind.type}
        name={user.name}
        onPress={() => push('Profile', { profile: user })}
      />
    );
  }
  const mine = isMine(item, me);
  return (
    <Box types="grow white">
      <ScrollView>
        {item.expired && mine && <Reactivate onPress={actions.perform.reactivate} />}
        <View>
          {children(item, mine)}
          {item.expired && <Overlay />}
        </View>
      </ScrollView>
      {footer(item)}
      <ReportDialog kind={kind} id={item.id} {...actions.reporting} />
    </Box>
  );
}

/** What the buttons in the header do. */
function useItemActions<Of extends AnyItem>(
  kind: ItemKind<Of>,
  item: Of | undefined,
  load: () => void,
  refresh?: () => void,
) {
  const dispatch = useDispatch();
  const [send, isBusy] = useCommand({ tells: true });
  const ask = useQuestion();
  const showSheet = useActionSheet();
  const [isReporting, setReporting] = useState(false);
  const withItem = (act: (item: Of) => unknown) => () => void (item && act(item));
  const perform: Record<HeaderButton, () => void> = {
    edit: withItem((one) => dispatch(kind.edit(one))),
    delete: withItem(async ({ id }) => {
      if (!(await ask(kind.deletion))) return;
      // By the time that it is deleted its page has closed, but not the list that it was opened from.
      if (await run(dispatch, kind.delete(id))) refresh?.();
      else load();
    }),
    reactivate: withItem(async ({ id }) => {
      if (!isBusy && (await send(kind.reactivate(id)))) refresh?.();
    }),
    menu: () =>
      showSheet(
        [
          {
            text: trans('product.reportBtn'),
            onPress: () => setReporting(true),
            isDestructive: true,
          },
        ],
        trans('product.cancelButton'),
        trans('product.actionsExplain'),
      ),
  };
  return { perform, reporting: { visible: isReporting, dismiss: () => setReporting(false) } };
}

const buttons: Record<HeaderButton, { name: IconName; label: string; width?: number }> = {
  reactivate: { name: 'video-restart', label: trans('product.reactivate') },
  delete: { name: 'trash', label: trans('product.deleteModal.btn') },
  edit: { name: 'edit', label: trans('edit') },
  menu: { name: 'vertical-dots', label: trans('spoken.moreOptions'), width: 12 },
};

const HeaderButtons = ({
  names,
  actions,
}: {
  names: HeaderButton[];
  actions: Record<HeaderButton, () => void>;
}) =>
  names.map((name, at) => (
    <NavigationBarButton
      key={name}
      {...buttons[name]}
      color={Colors.white}
      notFirst={at > 0}
      notLast={at < names.length - 1}
      onPress={actions[name]}
    />
  ));

const Reactivate = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.reactivate}>
    <SText cls="accent semibold size14">{trans('product.reactivate').toUpperCase()}</SText>
    <Icon name="video-restart" size={18} color={Colors.red} />
  </Touchable>
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  reactivate: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: baseSpacing,
  },
});
