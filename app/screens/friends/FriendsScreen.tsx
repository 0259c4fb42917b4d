import { useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { LinkButton } from '../../components/basics/LinkButton';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { Register } from '../../components/dialogs/Register';
import type { UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useHeader, useNavigation } from '../../navigation/screen';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import { modalCatalogue } from '../../state/dialogs/questions';
import friends from '../../state/friends';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import searchFriends from '../../state/searchFriends';
import { Colors } from '../../theme/colors';
import { FriendsList } from './FriendsList';
import { AboutFriends, NoFriends } from './NoFriends';
import { useFirstVisit } from './useFirstVisit';
import { useFriendSearch, useFriends } from './useFriends';

/** The friends of the member, or of another one. */
export default function FriendsScreen({ params }: ScreenProps<'Friends' | 'UserFriends'>) {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  if (isGuest) return <Register />;
  const { user, areMine = !user } = params;
  if (areMine || !user) return <MyFriends />;
  // The screen may be opened for another member while it is open.
  return <TheirFriends key={user.id} userId={user.id} />;
}

function TheirFriends({ userId }: { userId: number }) {
  useFirstVisit('firstMyFriends');
  return <FriendsList list={useFriends('friends', userId)} nothing={<AboutFriends />} />;
}

/** These can be searched and removed. */
function MyFriends() {
  const dispatch = useDispatch();
  const { push, routeKey } = useNavigation();
  const list = useFriends('friends');
  const search = useFriendSearch();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const ask = useQuestion();
  const [send] = useCommand({ tells: true });

  useFirstVisit('firstMyFriends');
  useHeader({
    headerRight: (
      <NavigationBarButton
        name="addfriend"
        label={trans('friendsSuggestions.title')}
        size={25}
        color={Colors.white}
        onPress={() => push('FriendsSuggestions')}
      />
    ),
  });
  // Somebody may have asked for friendship since.
  useEffect(() => void dispatch(myProfile.get()), [dispatch]);
  useFocus(search.end);

  async function unfollow({ id, name }: UserSummary) {
    if (!(await ask(modalCatalogue.UNFOLLOW(name)))) return;
    if (!(await send(friends.unfollow(routeKey, id)))) return;
    dispatch(myProfile.getSummary());
    // What was found is a list of its own.
    dispatch(searchFriends.drop(id));
  }
  async function follow({ id }: UserSummary, reason?: string) {
    const isDone = await send(searchFriends.follow(id, reason));
    if (isDone) promptAllowPushNotifications(dispatch);
    return isDone;
  }
  const cards = { mineKeyInstanceId: routeKey, onDelete: unfollow };
  const hasFriends = list.rows.length > 0 || list.isLoading;
  return (
    <>
      <Requests count={me?.pendingFriendRequests ?? 0} />
      {search.isShown ? (
        <FriendsList
          {...cards}
          search={search}
          list={search.list}
          onFollow={follow}
          header={search.text ? <Results count={search.total} end={search.end} /> : undefined}
          nothing={<NoFriends endSearch={search.end} />}
        />
      ) : (
        <FriendsList
          {...cards}
          search={hasFriends ? search : undefined}
          list={list}
          nothing={<AboutFriends />}
        />
      )}
    </>
  );
}

const Results = ({ count, end }: { count: number; end: () => void }) => (
  <Box types="row">
    <SText cls="secondary">{trans('friends.results', { count })}</SText>
    <LinkButton cls="accent" text={trans('friends.cleanSearch')} onPress={end} />
  </Box>
);

/** Tells that somebody waits for an answer. Once closed, it stays so. */
function Requests({ count }: { count: number }) {
  const { navigate } = useNavigation();
  const [isOpen, setOpen] = useState(true);
  if (!isOpen || count <= 0) return null;
  function close() {
    LayoutAnimation.configureNext({
      duration: 300,
      update: { type: 'spring', springDamping: 0.5 },
    });
    setOpen(false);
  }
  return (
    <Box types="row pl-spacing" style={styles.requests}>
      <Touchable onPress={() => navigate('FriendRequests')} style={styles.banner}>
        <SText>
          {trans('profile.numFriendRequests', { count })}{' '}
          <SText cls="accent semibold">{trans('profile.goToFriendRequests')}</SText>
        </SText>
      </Touchable>
      <Touchable aria-label={trans('close')} onPress={close} style={styles.close}>
        <Icon name="times" size={16} color={Colors.darkgray} />
      </Touchable>
    </Box>
  );
}

const styles = StyleSheet.create({
  requests: { backgroundColor: Colors.lightRed },
  banner: { flex: 1, minHeight: 48, justifyContent: 'center' },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
