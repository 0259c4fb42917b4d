/*
 * Ranks the member among their friends, under a band that leads to the friends and a summary of
 * what all have exchanged. Each time the page comes into focus it scrolls to the top and asks anew
 * for the list, the summary and the member's profile. The answers are read back from the store:
 * the list through usePagedList, the counts in Summary, and the number of friends in Friends. Only
 * whether the summary has been answered is kept here, because the store's zeros alone can't tell
 * that.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { HeaderBand } from '../../components/basics/HeaderBand';
import { Icon } from '../../components/basics/Icon';
import { ItemCount } from '../../components/basics/ItemCount';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useCommand } from '../../components/basics/useCommand';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { listProps } from '../../components/lists/listProps';
import { SkeletonUserItems } from '../../components/lists/skeletons/SkeletonRows';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import { UserItem } from '../../components/members/UserItem';
import { sameId, type UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { useFocus, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import ranking from '../../state/ranking';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { NoFriends } from '../friends/NoFriends';

/** The member and their friends, who has done most exchanges first. */
export default function RankingScreen() {
  const dispatch = useDispatch();
  const { push } = useNavigation();
  // Undefined until the profile is there. It is needed to find the member's own row and to tell
  // whether anyone else is in the list.
  const myId = useSelector(({ myProfile }) => myProfile.profile?.id);
  // The rows and their state come from the ranking slice, and the two actions fetch the list and
  // its continuation.
  const list = usePagedList({
    ...useRows((state) => state.ranking),
    get: ranking.get,
    loadMore: ranking.loadMore,
  });
  // Empty while the skeletons are drawn, because the list isn't mounted then. Scrolling therefore
  // has to allow for null.
  const drawn = useRef<FlatList<UserSummary>>(null);
  const [send] = useCommand();
  // Goes from false to true once and is never set back, so a later request that fails doesn't
  // blank a summary already shown.
  const [isCounted, setCounted] = useState(false);
  // Only a truthy answer counts as success. After a failure the flag stays as it was, and the next
  // focus tries again.
  const count = async () => {
    if (await send(ranking.getSummary())) setCounted(true);
  };
  // The requests start side by side and none waits for another, so the page must cope with any
  // order of answers. The jump to the top isn't animated, so the member doesn't see the old
  // position scroll past.
  useFocus(() => {
    drawn.current?.scrollToOffset({ offset: 0, animated: false });
    list.load();
    count();
    dispatch(myProfile.get());
  });

  // Who has no friends yet is the only one in the list.
  const rows = list.rows.some(({ id }) => !sameId(id, myId)) ? list.rows : [];
  // Loading doesn't count as empty, so the grey page stays behind the skeletons. It turns white
  // only when NoFriends has the space to itself.
  const isEmpty = rows.length === 0 && !list.isLoading;
  // Shared by the skeletons and the list, so the heading is the same before and after loading. It
  // is left out when there are no rows.
  const title = <ListSectionHeader uppercase title={trans('ranking.ranking')} />;
  return (
    <Box types="grow white" style={!isEmpty && styles.page}>
      <Friends />
      <Summary isCounted={isCounted} />
      {list.isLoading ? (
        <>
          {title}
          <SkeletonUserItems />
        </>
      ) : (
        <FlatList
          {...listProps(list, <NoFriends />)}
          ref={drawn}
          data={rows}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item, index }) => {
            // Decides the highlighted border and also the route: the member's own profile opens
            // without a parameter, a friend's with the summary from the row. The place is the
            // index plus 1, so index 0 reads as 1.
            const isMe = sameId(item.id, myId);
            return (
              <Place
                place={index + 1}
                member={item}
                isMe={isMe}
                onPress={() => push('Profile', isMe ? undefined : { profile: item })}
              />
            );
          }}
          ListHeaderComponent={rows.length ? title : undefined}
          contentContainerStyle={styles.list}
        />
      )}
    </Box>
  );
}

/** The way to the friends, and to more of them. */
function Friends() {
  const { navigate } = useNavigation();
  // Shows 0 until the profile has arrived. The profile is fetched anew on focus, so the number
  // follows when friends were added on another page.
  const count = useSelector(({ myProfile }) => myProfile.profile?.friendCount ?? 0);
  return (
    <HeaderBand style={styles.band}>
      <Touchable onPress={() => navigate('Friends', { areMine: true })} style={styles.friends}>
        <SText cls="size18 white semibold">{trans('ranking.friends', { count })}</SText>
        <Icon name="chevron-right" size={12} color={Colors.white} />
      </Touchable>
      <RoundButton
        types="white-outline small semibold pb0"
        colors={['transparent', 'transparent']}
        leftIcon="addfriend"
        leftIconSize={18}
        text={trans('addFriends')}
        onPress={() => navigate('UserFriendsSuggestions')}
      />
    </HeaderBand>
  );
}

/** What all of them have done together. */
function Summary({ isCounted }: { isCounted: boolean }) {
  // The counts may still be there from an earlier visit, in which case they are shown at once
  // while new ones are fetched.
  const { total, products, wishes } = useSelector((state) => state.ranking.summary);
  // A total of 0 is ambiguous: before the first answer it means not known, afterwards it means no
  // exchanges. So 0 without an answer draws an empty box of the same height, which keeps the list
  // from jumping, and 0 with an answer is printed.
  if (!total && !isCounted) return <Box types="white" style={styles.summary} />;
  return (
    <Box types="row white" style={styles.summary}>
      <Box types="row" style={styles.total}>
        <SText cls="bold" style={styles.sum}>
          {total}
        </SText>
        <SText cls="secondary mt5">{trans('ranking.summary', { count: total })}</SText>
      </Box>
      <View style={styles.rule} />
      <Box types="row" style={styles.sides}>
        <Icon name="gift" size={22} color={Colors.orange} />
        <ItemCount of="gifts" count={products} cls="size18 semibold orange mr10" />
        <Icon name="wish" size={22} color={Colors.pink} />
        <ItemCount of="wishes" count={wishes} cls="size18 semibold pink" />
      </Box>
    </Box>
  );
}

interface PlaceProps {
  /**
   * Counts from 1 and is printed as it is.
   */
  place: number;
  member: UserSummary;
  isMe: boolean;
  onPress: () => void;
}
/**
 * The style for the member's own row stands last in the array, so its red border wins over the
 * grey one.
 */
const Place = ({ place, member, isMe, onPress }: PlaceProps) => (
  <Card style={[styles.place, isMe && styles.mine]}>
    <Touchable onPress={onPress} style={styles.member}>
      <Box types="center-all" style={styles.number}>
        <SText cls="size13 semibold secondary">{place}</SText>
      </Box>
      <UserItem showTotal user={member} style={styles.item} />
    </Touchable>
  </Card>
);

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
/**
 * The member's own card is enlarged by a transform, which leaves the layout alone: at 1.05 it
 * reaches a little into the margins and its neighbours stay where they are.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  band: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  friends: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  summary: {
    justifyContent: 'space-evenly',
    height: 72,
    ...BasicStyles.shadow.default,
  },
  total: { gap: 8 },
  sum: { fontSize: horizontal(30), lineHeight: horizontal(36) },
  rule: { width: 1, height: 32, backgroundColor: Colors.darkygray },
  sides: { gap: 7 },
  list: { flexGrow: 1 },
  place: {
    marginHorizontal: baseSpacing,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: Colors.gray,
  },
  mine: { borderColor: Colors.red, transform: [{ scale: 1.05 }] },
  member: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 10,
  },
  number: { ...BasicStyles.sizeRounded(26), backgroundColor: Colors.gray },
  item: { flex: 1 },
});
