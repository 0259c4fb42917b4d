/*
 * Runs the page where a group is made, changed or joined through a link. useGroup supplies the
 * stored group, the member's edits are kept apart in changes, and draft is the one laid over the
 * other. Opened without a groupId, the page starts with the form and turns to the participants as
 * soon as the group has an id; opened with one, it stays with the form. The footer's button
 * follows that: it saves the draft, or leaves when the page is about members.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { Loading } from '../../components/basics/Loading';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { Missing } from '../../components/dialogs/Missing';
import { Register } from '../../components/dialogs/Register';
import { useUndelivered } from '../../components/forms/useTyped';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { useGroupWelcome } from '../../components/members/useGroupWelcome';
import type { RouteName } from '../../core/navigator/tree';
import { type GroupBody, type Id, sameId } from '../../core/records';
import { getCurrentRoute } from '../../core/route';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useHeader, useNavigation } from '../../navigation/screen';
import { useActionSheet } from '../../platform/actionSheet';
import groupActions from '../../state/group';
import { useSelector, useStore } from '../../state/hooks';
import navigation from '../../state/navigation';
import { Colors } from '../../theme/colors';
import { GroupForm } from './GroupForm';
import { Participants } from './Participants';
import { useGroup } from './useGroup';
import { useParticipants } from './useParticipants';

type Props = ScreenProps<'Group'>['params'];

/** Makes a group or changes one, and takes in who comes by a link. */
export default function GroupScreen({ params }: ScreenProps<'Group'>) {
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);
  if (isGuest) return <Register />;
  // Another group mounts the page anew. Otherwise the unsaved changes and the id that useGroup
  // keeps in state would carry over to it.
  return <GroupPage key={params.groupId ?? params.groupSlug} {...params} />;
}

function GroupPage({ groupId, groupSlug, previousRoute, callback }: Props) {
  const { dispatch } = useStore();
  const { navigate, back } = useNavigation();
  const ask = useQuestion();
  const [send, isBusy] = useCommand();
  const { group, load, hasFailed, isGone, isLoading, become } = useGroup({ groupId, groupSlug });
  // True because nothing else on this page offers to join. The hook runs here and not in
  // Participants, as the footer needs hasPicked.
  const list = useParticipants(group, true);
  const left = useUndelivered('group', groupId ?? groupSlug);
  // Holds just the fields that were touched, beginning with what was left undelivered, if anything
  // was.
  const [changes, setChanges] = useState<Partial<GroupBody>>(left ?? {});
  const { name, description, private: isPrivate } = group;
  // The changes come last and win. With only the name edited, the description still follows the
  // store when the group is loaded again.
  const draft = {
    name: name ?? '',
    description: description ?? '',
    private: isPrivate,
    ...changes,
  };

  useGroupWelcome(group);
  // The header's back button and the confirmation on the members' page both end here. The callback
  // runs after the navigation has been asked for.
  function leave() {
    if (previousRoute) navigate(previousRoute);
    else back();
    callback?.();
  }
  const openMenu = useGroupMenu(group.id);
  useHeader({
    goBack: leave,
    ...(name && { title: name }),
    headerRight:
      group.id !== null && group.isMine ? (
        <NavigationBarButton
          name="vertical-dots"
          label={trans('spoken.moreOptions')}
          size={22}
          color={Colors.white}
          onPress={openMenu}
        />
      ) : undefined,
  });

  // Must come before the check for loading: a group that is gone has no stored id, so isLoading
  // stays true and the page would wait for ever. The hooks all stand above, since these returns
  // end the render early.
  if (isGone) return <Missing type="groups" />;
  if (hasFailed || isLoading) {
    return (
      <Box types="grow" style={styles.page}>
        {hasFailed ? <LoadFailed onRetry={load} /> : <Loading active opacity={0} />}
      </Box>
    );
  }
  /** A group that has just been made, or was found by a link, is next about its members. */
  const isAboutMembers = groupId === undefined && group.id !== null;
  async function confirm() {
    // There is nothing to save at this point, as adding a member has already sent its own command.
    if (isAboutMembers) return leave();
    // Trimmed for the check alone: "  " is refused, but " Book club" is saved with its space.
    if (!draft.name.trim()) {
      ask({
        title: trans('groups.group.errorModal.title'),
        text: trans('groups.group.errorModal.nameRequired'),
        okText: trans('publish.errorModal.closeBtn'),
        hideCancel: true,
      });
      return;
    }
    // The draft has a photo only after one was picked, and until then null stands in its place.
    // The order matters, as a picked photo has to override the null.
    const saved = await send(groupActions.save(group.id, { photo: null, ...draft }));
    // After a failure the page stays open and keeps the changes, so the member can try again.
    if (saved === false) return;
    // A new group has its id from here on, which makes isAboutMembers true and swaps the form for
    // the participants. A group opened by its id is finished once saved.
    if (groupId === undefined) become(saved);
    else back();
  }
  // The administrator always has the button; others get it only among the members, once they have
  // added someone.
  return (
    <Box types="grow" style={styles.page}>
      {isAboutMembers ? (
        <Participants
          group={group}
          list={list}
          title={
            <ListSectionHeader
              uppercase
              title={trans('groups.group.members')}
              style={styles.title}
            />
          }
        />
      ) : (
        <GroupForm
          group={group}
          draft={draft}
          onChange={(change) => setChanges({ ...changes, ...change })}
          isNew={group.id === null}
          onSeeItems={() =>
            dispatch(
              navigation.discoverGroup({
                target: { groupId: group.id as Id, navTitle: draft.name },
              }),
            )
          }
        />
      )}
      {(group.isMine || (isAboutMembers && list.hasPicked)) && (
        <Footer>
          <RoundButton
            types="stretch semibold pb0"
            text={trans('groups.group.submitBtn')}
            busy={isBusy}
            onPress={confirm}
          />
        </Footer>
      )}
    </Box>
  );
}

/**
 * The routes that may show a group's feed. Here satisfies checks the spelling of the names, and
 * the cast lets includes take any string.
 */
const feeds = [
  'DiscoverGroupGifts',
  'Members',
  'DiscoverGroupWishes',
] satisfies RouteName[] as string[];

/** Lets the administrator delete the group. */
function useGroupMenu(id: Id | null) {
  const { back, pop } = useNavigation();
  const { getState } = useStore();
  const ask = useQuestion();
  const showSheet = useActionSheet();
  const [send] = useCommand();
  async function remove() {
    const question = {
      ...titled('groups.group.actions.deleteGroup'),
      okText: trans('groups.group.actions.deleteGroup.btn'),
      hideCancel: true,
    };
    // The order counts: a group without an id asks nothing, a refusal sends nothing, and a failed
    // deletion leaves the page open.
    if (id === null || !(await ask(question)) || !(await send(groupActions.deleteGroup(id))))
      return;
    back();
    // Nor are its gifts there any more.
    const { navigator, discover } = getState();
    // Read after back(), so that the current route is the one that lay below this page. Without a
    // route, the empty string matches no feed.
    const below = getCurrentRoute(navigator)?.routeName ?? '';
    // The feed below may show another group. With 7 deleted and 9 open in discover, the feed
    // stays.
    if (feeds.includes(below) && sameId(discover.group.groupId, id)) pop();
  }
  return () =>
    showSheet(
      [
        {
          text: trans('groups.group.actions.deleteGroup.title'),
          onPress: remove,
          isDestructive: true,
        },
      ],
      trans('groups.group.actions.cancelButton'),
      trans('groups.group.actions.title'),
    );
}

/**
 * The title stands within the list, which has padding of its own, so that of the section header is
 * taken away.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  title: { paddingTop: 0, paddingHorizontal: 0 },
});
