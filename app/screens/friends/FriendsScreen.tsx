import { useEffect, useState } from 'react';
import { Keyboard, LayoutAnimation, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { LinkButton } from '../../components/basics/LinkButton';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { InteractionContainer } from '../../components/dialogs/InteractionContainer';
import { Register } from '../../components/dialogs/Register';
import { InputBar } from '../../components/forms/InputBar';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { NoResults } from '../../components/lists/NoResults';
import { SkeletonUserFriends } from '../../components/lists/skeletons/SkeletonRows';
import type { UserSummary } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useFocus, useHeader, useNavigation } from '../../navigation/screen';
import { interactions } from '../../state/dialogs/interactions';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import { modalCatalogue } from '../../state/dialogs/questions';
import friends from '../../state/friends';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import searchFriends from '../../state/searchFriends';
import { Colors } from '../../theme/colors';
import { FriendsList } from './FriendsList';
import { useFriendSearch, useFriends } from './useFriends';

/** The friends of the member, or of another one. */
export default function FriendsScreen({ params }: ScreenProps<'Friends' | 'UserFriends'>) {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  return isGuest ? <Register /> : <Friends params={params} />;
}

function Friends({ params }: ScreenProps<'Friends' | 'UserFriends'>) {
  const dispatch = useDispatch();
  const { navigate, push, routeKey } = useNavigation();
  const { user, areMine = !user } = params;
  const list = useFriends(routeKey, user?.id);
  const search = useFriendSearch();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const hasSeenWelcome = useSelector(({ myProfile }) => myProfile.meta?.firstMyFriends);
  const ask = useQuestion();
  const [send] = useCommand();

  useHeader(
    areMine
      ? {
          headerRight: (
            <NavigationBarButton
              name="addfriend"
              label={trans('friendsSuggestions.title')}
              size={25}
              color={Colors.white}
              onPress={() => push('FriendsSuggestions')}
            />
          ),
        }
      : {},
  );
  useEffect(() => {
    if (!me) dispatch(myProfile.get());
  }, [me, dispatch]);
  useFocus(() => {
    if (!hasSeenWelcome) navigate('FriendsWelcome');
    search.end();
  });

  const invite = () => void navigate('Invite');
  const header = areMine && (
    <Head
      requests={me?.pendingFriendRequests ?? 0}
      search={list.rows.length || search.rows.length ? search : undefined}
    />
  );
  if (list.isLoading || search.isLoading) {
    return (
      <Box types="grow" style={styles.page}>
        {header}
        <SkeletonUserFriends />
      </Box>
    );
  }
  if (list.hasFailed && !list.rows.length) return <LoadFailed onRetry={list.load} />;
  if (!list.rows.length && !search.rows.length) {
    return (
      <Box types="grow white">
        {header}
        <InteractionContainer
          {...interactions.WELCOME_MY_FRIENDS([
            { type: 'white', text: trans('friends.noFriends.button'), onPress: invite },
          ])}
        />
      </Box>
    );
  }
  async function follow({ id }: UserSummary, reason?: string) {
    const isDone = await send(searchFriends.follow(id, reason));
    if (isDone) promptAllowPushNotifications(dispatch);
    return isDone;
  }
  async function unfollow({ id, name }: UserSummary) {
    if (await ask(modalCatalogue.UNFOLLOW(name))) send(friends.unfollow(routeKey, id));
  }
  const shown = search.isShown ? search : list;
  const texts = search.isShown ? 'friends.notResults' : 'friends.emptyFriends';
  return (
    <Box types="grow white" style={shown.rows.length > 0 && styles.page}>
      {header}
      <FriendsList
        rows={shown.rows}
        listKey={routeKey}
        isLoadingMore={shown.isLoadingMore}
        onEndReached={shown.loadMore}
        onDelete={areMine ? unfollow : undefined}
        onFollow={areMine && search.isShown ? follow : undefined}
        header={
          search.isShown && search.text && search.total > 0 ? (
            <Box types="row">
              <SText cls="secondary">{trans('friends.results', { count: search.total })}</SText>
              <LinkButton cls="accent" text={trans('friends.cleanSearch')} onPress={search.end} />
            </Box>
          ) : undefined
        }
        nothing={
          <NoResults
            image="friendsSuggestion"
            {...titled(texts)}
            textStyle="center secondary"
            btnOk={trans(`${texts}.btnOk`)}
            btnOkLeftIcon="plus"
            action={invite}
            btnDismiss={search.isShown ? trans('friends.notResults.btnDismiss') : undefined}
            dismiss={search.end}
          />
        }
      />
    </Box>
  );
}

interface HeadProps {
  requests: number;
  search?: ReturnType<typeof useFriendSearch>;
}

/** Who asks for friendship, and the bar that searches. */
function Head({ requests, search }: HeadProps) {
  const { navigate } = useNavigation();
  const [isOpen, setOpen] = useState(true);
  const [isTyping, setTyping] = useState(false);
  function close() {
    LayoutAnimation.configureNext({
      duration: 300,
      update: { type: 'spring', springDamping: 0.5 },
    });
    setOpen(false);
  }
  const canClear = isTyping && Boolean(search?.text);
  return (
    <>
      {isOpen && requests > 0 && (
        <Box types="row pl-spacing" style={styles.requests}>
          <Touchable onPress={() => navigate('FriendRequests')} style={styles.banner}>
            <SText>
              {trans('profile.numFriendRequests', { count: requests })}{' '}
              <SText cls="accent semibold">{trans('profile.goToFriendRequests')}</SText>
            </SText>
          </Touchable>
          <Touchable aria-label={trans('close')} onPress={close} style={styles.close}>
            <Icon name="times" size={16} color={Colors.darkgray} />
          </Touchable>
        </Box>
      )}
      {search && (
        <InputBar
          label={trans('friends.search')}
          icon={canClear ? 'delete' : 'magnifier'}
          iconSize={canClear ? 22 : 27}
          autoCapitalize="none"
          value={search.text}
          onFocus={() => setTyping(true)}
          onBlur={() => setTyping(false)}
          onChangeText={search.type}
          onSubmit={search.start}
          onPressIcon={() => {
            if (!canClear) return search.start();
            Keyboard.dismiss();
            search.end();
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  requests: { backgroundColor: Colors.lightRed },
  banner: { flex: 1, minHeight: 48, justifyContent: 'center' },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
