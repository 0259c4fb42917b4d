import { useState } from 'react';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { Register } from '../../components/dialogs/Register';
import type { ActivityItem, UserProfile } from '../../core/records';
import { shareGlyph, shareLink } from '../../core/sharing';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useHeader, useNavigation } from '../../navigation/screen';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useSelector } from '../../state/hooks';
import profileItems from '../../state/profileItems';
import { Colors } from '../../theme/colors';
import { openFilter } from './activityRules';
import { ItemList, type Look } from './ItemList';
import { AskedNotice, ExpiredNotice, ReactivateAll } from './ItemNotices';
import { NoMember } from './NoMember';
import { Nothing } from './Nothing';
import { ProfileHead } from './ProfileHead';
import { ProfileTabs } from './ProfileTabs';
import { isBlocked } from './profileRules';
import { useFriendship } from './useFriendship';
import { useItemActions } from './useItemActions';
import { useMember } from './useMember';
import { useMemberItems } from './useMemberItems';

/** A member with their gifts and wishes: the signed-in one, unless another one is named. */
export default function ProfileScreen({ params }: ScreenProps<'Profile'>) {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  const { profile: given, initialTab, filter } = params;
  if (isGuest) return <Register />;
  // A profile that is open already may be asked for another member.
  return <Loader key={[given?.id, given?.username, initialTab, filter].join()} {...params} />;
}

type Params = ScreenProps<'Profile'>['params'];

function Loader({ initialTab = 'gifts', filter, ...params }: Params) {
  const found = useMember(params.profile ?? {});
  const { id, member, isMine, isSettled, load } = found;
  // Whoever else asks for the own profile overtakes this page.
  const isAwaited = useSelector(({ myProfile }) => myProfile.isFetching);
  const items = useMemberItems(id, {
    tab: initialTab,
    filter,
    isMine,
    // Only their own list begins with what waits for them, so that must be known first.
    isReady: isMine ? isSettled && !isAwaited : id !== undefined,
  });
  function refresh() {
    load();
    if (id !== undefined) items.reload();
  }
  if (member) return <Profile {...params} {...found} {...{ member, items, refresh }} />;
  return <NoMember {...found} load={refresh} />;
}
type Props = Pick<Params, 'mineKeyInstanceId'> &
  ReturnType<typeof useMember> & {
    member: UserProfile;
    items: ReturnType<typeof useMemberItems>;
    refresh: () => void;
  };

function Profile({ member, isMine, isSettled, items, refresh, mineKeyInstanceId }: Props) {
  const { id, friendshipStatus, activity } = member;
  const ask = useQuestion();
  const [send, isBusy] = useCommand({ tells: true });
  const [look, setLook] = useState<Look>('grid');
  const { openMenu, handlers, dialogs } = useFriendship(member, send, {
    friendsList: mineKeyInstanceId,
    // Nobody sees what a member gives who is blocked.
    onUnblock: items.reload,
  });
  const { tab, filter, summary, list, show } = items;
  const shown = { tab, filter, isMine };
  function change(tool: 'delete' | 'reactivate', item: ActivityItem) {
    const command = tool === 'delete' ? profileItems.deleteItem : profileItems.reactivate;
    return command(id, filter, tab, item.id);
  }
  const actions = useItemActions(shown, { send, change });

  useHeader({
    title: isMine ? trans('profile.myProfile') : member.name,
    headerRight: isMine ? (
      <OwnButtons />
    ) : member.hasBeenReportedByMe ? undefined : (
      <NavigationBarButton
        name="vertical-dots"
        label={trans('spoken.moreOptions')}
        width={12}
        color={Colors.white}
        onPress={openMenu}
      />
    ),
  });
  useFocus(() => {
    // From their own items members come back having changed them.
    if (isMine && isSettled) refresh();
  });

  async function reactivateAll() {
    const { REACTIVATE_ALL_PRODUCTS, REACTIVATE_ALL_WISHES } = modalCatalogue;
    const question = tab === 'gifts' ? REACTIVATE_ALL_PRODUCTS : REACTIVATE_ALL_WISHES;
    if (await ask(question)) send(profileItems.reactivateAll(id, filter, tab));
  }
  const isOpen = filter === openFilter[tab];
  const expired = (isMine && summary?.[tab].expired) || 0;
  const asked = (!isMine && tab === 'wishes' && activity?.requesting) || 0;
  const hasLists = !isBlocked(friendshipStatus);
  return (
    <Box types="grow white">
      <ItemList
        items={hasLists ? list.rows : none}
        look={look}
        list={shown}
        actions={actions}
        owner={member}
        onRefresh={refresh}
        header={<ProfileHead member={member} isMine={isMine} {...handlers} />}
        bar={
          hasLists && (
            <ProfileTabs
              {...items}
              member={member}
              isMine={isMine}
              onShow={show}
              look={look}
              onLook={setLook}
            />
          )
        }
        notice={
          <>
            {isOpen && expired > 0 && (
              <ExpiredNotice tab={tab} count={expired} onPress={() => show(tab, 'expired')} />
            )}
            {isMine && filter === 'expired' && list.rows.length > 0 && (
              <ReactivateAll tab={tab} onPress={reactivateAll} />
            )}
            {hasLists && asked > 0 && (isOpen || filter === 'all') && (
              <AskedNotice count={asked} hasWishes={list.rows.length > 0} />
            )}
          </>
        }
        nothing={hasLists && <Nothing {...shown} list={list} look={look} />}
      />
      <Loading active={isBusy} />
      {dialogs}
    </Box>
  );
}
const none: ActivityItem[] = [];

/** Shares the profile, and leads to its editor. */
function OwnButtons() {
  const { push } = useNavigation();
  const me = useSelector(({ auth }) => auth.user);
  const { name = '', inviteCode: code = '', url: address } = me ?? {};
  function shareProfile(page: string) {
    shareLink(page, trans('profile.share.title', { name }), (url) =>
      trans('profile.share.description', { code, url }),
    );
  }
  return (
    <>
      {address && (
        <NavigationBarButton
          name={shareGlyph}
          label={trans('spoken.share')}
          color={Colors.white}
          notLast
          onPress={() => shareProfile(address)}
        />
      )}
      <NavigationBarButton
        name="edit"
        label={trans('edit')}
        color={Colors.white}
        notFirst
        onPress={() => push('MyProfile')}
      />
    </>
  );
}
