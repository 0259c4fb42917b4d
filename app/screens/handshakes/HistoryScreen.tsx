import type { ComponentProps, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Loading } from '../../components/basics/Loading';
import { useStart } from '../../components/basics/useStart';
import { listProps } from '../../components/lists/listProps';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList, useRows } from '../../components/lists/usePagedList';
import type { Handshake, Id, UserProfile } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import handshakes from '../../state/handshakes';
import navigation from '../../state/navigation';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { NoMember } from '../profile/NoMember';
import { useMember } from '../profile/useMember';
import { HandshakeCard } from './HandshakeCard';
import { HistoryHead, RatingHead, ThanksHead } from './heads';

type RouteName = 'ProfileHandshakes' | 'ProfileRatings' | 'ProfileThanks';
interface History {
  list: 'instances' | 'ratingsInstances' | 'thanksInstances';
  get: typeof handshakes.getList;
  loadMore: typeof handshakes.loadMore;
  textOf: (handshake: Handshake) => string;
  card?: Partial<ComponentProps<typeof HandshakeCard>>;
  head: (props: { member: UserProfile; index?: number }) => ReactNode;
  /** The head has something to tell though there is no list. */
  keepsHead?: boolean;
  nothing: (member: UserProfile, isMine: boolean) => Nothing;
}
interface Nothing {
  title: string;
  text: string;
  btnOk: string;
  /** Offers to publish a gift, not to see the member's profile. */
  publishes: boolean;
}

/** What each list shows of the same exchanges. */
const histories: Record<RouteName, History> = {
  ProfileHandshakes: {
    list: 'instances',
    get: handshakes.getList,
    loadMore: handshakes.loadMore,
    textOf: ({ text }) => text,
    head: HistoryHead,
    keepsHead: true,
    nothing: () => ({
      ...titled('profileHandshakes.noResults'),
      btnOk: trans('profileHandshakes.noResults.btnOk'),
      publishes: true,
    }),
  },
  ProfileRatings: {
    list: 'ratingsInstances',
    get: handshakes.getRatings,
    loadMore: handshakes.loadMoreRatings,
    textOf: ({ ratingText }) => ratingText,
    card: { showRating: true },
    head: RatingHead,
    nothing: nothingOf('profileRatings'),
  },
  ProfileThanks: {
    list: 'thanksInstances',
    get: handshakes.getThanks,
    loadMore: handshakes.loadMoreThanks,
    textOf: ({ thankText }) => thankText,
    card: { showBadges: true },
    head: ThanksHead,
    nothing: nothingOf('profileThanks'),
  },
};

function nothingOf(texts: 'profileRatings' | 'profileThanks') {
  return ({ name }: UserProfile, isMine: boolean): Nothing => {
    const key = `${texts}.noResults.${isMine ? 'me' : 'other'}` as const;
    return { ...titled(key, { name }), btnOk: trans(`${key}.btnOk`), publishes: isMine };
  };
}

/** What a member has given and received: the exchanges, or the ratings or the thanks for them. */
export default function HistoryScreen({ params }: ScreenProps<RouteName>) {
  return <History key={params.id} {...params} />;
}

function History({ id: given, index }: { id?: Id | null; index?: number }) {
  const dispatch = useDispatch();
  const { push, routeName } = useNavigation();
  const history = histories[routeName as RouteName];
  const found = useMember({ id: given });
  const { id = '', member, isMine } = found;
  const list = usePagedList({
    ...useRows((state) => state.handshakes[history.list][id]),
    get: () => history.get(id),
    loadMore: () => history.loadMore(id),
  });
  useStart(list.load);

  if (!member) return <NoMember {...found} />;
  if (list.isLoading && !list.rows.length) return <Loading active opacity={1} />;
  const { publishes, ...texts } = history.nothing(member, isMine);
  const nothing = (
    <NoResults
      {...texts}
      transparent
      hideImage
      btnOkLeftIcon={publishes ? 'plus' : undefined}
      action={() =>
        dispatch(publishes ? navigation.publishProduct() : navigation.profile({ target: { id } }))
      }
    />
  );
  const hasHead = history.keepsHead || list.rows.length > 0;
  return (
    <FlatList
      {...listProps(list, nothing)}
      data={list.rows}
      keyExtractor={(handshake, at) => `${handshake.id} ${at}`}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <HandshakeCard
            {...history.card}
            item={{ ...item, text: history.textOf(item) }}
            onPress={() => push('Handshake', { handshake: item })}
          />
        </View>
      )}
      ListHeaderComponent={hasHead ? <history.head member={member} index={index} /> : undefined}
      bounces={false}
      style={styles.page}
    />
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.lightergray },
  card: { paddingTop: 14, paddingHorizontal: baseSpacing },
});
