import { FlatList, Image, StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { IconRing } from '../../components/basics/IconRing';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { useStart } from '../../components/basics/useStart';
import { listProps } from '../../components/lists/listProps';
import { NoResults } from '../../components/lists/NoResults';
import { SkeletonFacebookFriends } from '../../components/lists/skeletons/SkeletonRows';
import { usePagedList } from '../../components/lists/usePagedList';
import type { FacebookFriend } from '../../core/rest/profile';
import { trans } from '../../core/texts/trans';
import { useNavigation } from '../../navigation/screen';
import friendsSuggestions from '../../state/friendsSuggestions';
import { useSelector } from '../../state/hooks';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/** Whom the member knows from Facebook. */
export default function FriendsFacebookScreen() {
  const { navigate } = useNavigation();
  const rows = useSelector((state) => state.friendsSuggestions.facebook);
  const list = usePagedList({ rows, noMore: true, get: friendsSuggestions.getFacebookFriends });
  useStart(list.load);
  if (list.isLoading && !rows.length) {
    return (
      <Box types="grow" style={styles.page}>
        <SkeletonFacebookFriends />
      </Box>
    );
  }
  return (
    <FlatList
      {...listProps(
        list,
        <NoResults
          image="friendsSuggestion"
          title={trans('friends.emptyFacebookFriends.title')}
          hideText
          btnOk={trans('friends.emptyFacebookFriends.btnOk')}
          action={() => navigate('Invite')}
        />,
      )}
      data={rows}
      keyExtractor={(_, place) => `friend-${place}`}
      renderItem={({ item }) => <Friend {...item} />}
      contentContainerStyle={rows.length > 0 ? styles.rows : styles.nothing}
      style={styles.page}
    />
  );
}

function Friend({ id, name, picture, friendshipStatus }: FacebookFriend) {
  const [send] = useCommand({ tells: true });
  return (
    <Card style={styles.friend}>
      <Image source={{ uri: picture }} style={styles.face} />
      <SText cls="grow semibold" numberOfLines={1}>
        {name}
      </SText>
      {friendshipStatus ? (
        <IconRing name="isfriend" size={14} color={Colors.facebook} />
      ) : (
        <RoundButton
          types="facebook small semibold pb0"
          text={trans('profile.followBtn')}
          aria-label={`${trans('profile.followBtn')}: ${name}`}
          onPress={() => send(friendsSuggestions.follow(id))}
        />
      )}
    </Card>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  rows: { gap: 12, padding: baseSpacing },
  nothing: { flexGrow: 1 },
  friend: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  face: { ...BasicStyles.sizeRounded(50), backgroundColor: Colors.gray },
});
