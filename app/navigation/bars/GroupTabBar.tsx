import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { useGroupWelcome } from '../../components/members/useGroupWelcome';
import { cutText } from '../../core/format';
import { photoOf } from '../../core/pictures';
import type { Group } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { promptAllowPushNotifications } from '../../state/dialogs/prompts';
import groups from '../../state/groups';
import { useSelector } from '../../state/hooks';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import type { OpenNavigator } from '../Slides';
import { useNavigation } from '../screen';
import { TopTabBar } from './TopTabBar';

/**
 * The header of the lists of a group, or of the member's friends. A group's picture and text fold
 * away at the first scroll below them.
 */
export function GroupTabBar({ route, isScrolled }: { route: OpenNavigator; isScrolled: boolean }) {
  const { myFriends, groupId, group } = useSelector(({ discover }) => discover.group);
  const { navigate } = useNavigation();
  const picture = photoOf({ photo: group?.image })?.image.url;
  useGroupWelcome(group ?? undefined);

  const given: { navTitle?: string; title?: string } = Object.assign(
    {},
    ...route.routes.map(({ params }) => params),
  );
  const title =
    // It may have changed since the page was opened.
    group?.name ||
    given.navTitle ||
    given.title ||
    trans(myFriends ? 'friends.myFriendsTitle' : 'navigationTabs.discover');
  return (
    <TopTabBar
      route={route}
      ground="grey"
      headerTitle={
        <Box types="row-center" style={styles.heading}>
          {group?.private && (
            <Icon name="pass" size={18} color={Colors.white} style={styles.private} />
          )}
          <SText role="heading" cls="topBarText bold white" numberOfLines={1} style={styles.title}>
            {title}
          </SText>
        </Box>
      }
      headerRight={
        groupId && group?.isMine ? (
          <NavigationBarButton
            name="edit"
            label={trans('groups.group.navTitle')}
            size={20}
            color={Colors.white}
            onPress={() => navigate('Group', { groupId })}
          />
        ) : undefined
      }
    >
      {group === undefined && !myFriends && <Loading active opacity={1} style={styles.loading} />}
      {group && !isScrolled && (
        <>
          <Box>
            <Image
              source={picture ? { uri: picture } : Images.productDefault}
              style={styles.picture}
            />
            <Membership group={group} />
          </Box>
          <Description text={group.description ?? ''} />
        </>
      )}
    </TopTabBar>
  );
}

/** Lets an invited member accept, and everybody join a public group. */
function Membership({ group }: { group: Partial<Group> }) {
  const dispatch = useDispatch();
  const [send] = useCommand({ tells: true });
  const isInvited = group.status === 'invited';
  if (!isInvited && (group.private || group.status === 'accepted')) return null;
  async function enter() {
    const id = group.id as number;
    const isDone = await send(isInvited ? groups.accept(id) : groups.join(id));
    if (isDone) promptAllowPushNotifications(dispatch);
  }
  return (
    <Touchable onPress={enter} style={styles.membership}>
      <SText cls="size18 semibold accent">
        {trans(isInvited ? 'groups.accept' : 'groups.join')}
      </SText>
    </Touchable>
  );
}

const limit = Math.round(Metrics.scale.vertical(80));

function Description({ text }: { text: string }) {
  const [isWhole, setWhole] = useState(false);
  if (!text) return null;
  const link = trans(isWhole ? 'groups.group.seeLess' : 'groups.group.seeMore');
  const beginning = cutText(text, limit);
  return (
    <Box style={styles.description}>
      <SText cls="size18 left" style={styles.text}>
        {isWhole ? text : beginning}
        {beginning !== text && (
          <>
            {'... '}
            <SText role="link" cls="size14 semibold accent" onPress={() => setWhole(!isWhole)}>
              {link}
            </SText>
          </>
        )}
      </SText>
    </Box>
  );
}

const styles = StyleSheet.create({
  // As high as a picture and two lines of text, so that the tabs stay where they are.
  loading: { position: 'relative', height: 140 + 2 * 30 + 2 * 17 },
  heading: { maxWidth: '100%' },
  private: { marginRight: 10 },
  title: { flexShrink: 1 },
  picture: { width: '100%', height: 140, backgroundColor: Colors.lightgray },
  membership: {
    ...BasicStyles.shadow.light,
    position: 'absolute',
    top: 20,
    right: 20,
    paddingVertical: 15,
    paddingHorizontal: 25,
    borderRadius: 30,
    backgroundColor: Colors.white,
  },
  // A single line has the room of two, for the same reason.
  description: {
    justifyContent: 'center',
    minHeight: 2 * 30,
    marginHorizontal: 25,
    marginVertical: 17,
  },
  text: { lineHeight: 30 },
});
