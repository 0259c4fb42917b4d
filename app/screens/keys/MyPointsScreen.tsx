import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { HeaderBand } from '../../components/basics/HeaderBand';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { useQuestion } from '../../components/basics/useQuestion';
import { InfiniteLoading } from '../../components/lists/InfiniteLoading';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { listProps } from '../../components/lists/listProps';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList } from '../../components/lists/usePagedList';
import { KarmaBadge } from '../../components/members/KarmaBadge';
import type { PointsMovement } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useFocus, useNavigation } from '../../navigation/screen';
import { modalCatalogue } from '../../state/dialogs/questions';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import navigation from '../../state/navigation';
import points from '../../state/points';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Movement } from './Movement';
import { earnedOf } from './movements';

/** The member's keys, and all that came, went or is reserved. */
export default function MyPointsScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  const hasSeenHelp = useSelector(({ myProfile }) => myProfile.meta.whatIsPoints);
  const { rows, sections, noMore } = useMovements();
  const list = usePagedList({ rows, noMore, get: points.get, loadMore: points.loadMore });
  const drawn = useRef<SectionList<PointsMovement>>(null);

  const explain = useEffectEvent(() => {
    if (!hasSeenHelp) navigate('WhatIsPoints', { omit: true });
  });
  useEffect(() => explain(), []);
  useFocus(() => {
    drawn.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
    list.load();
    dispatch(myProfile.get());
  });

  // What stands in the place of keys and movements stays while they are loaded again.
  const [isLoaded, setLoaded] = useState(rows.length > 0);
  if (!isLoaded && !list.isLoading && !list.hasFailed) setLoaded(true);
  const isFirstLoad = list.isLoading && !isLoaded;
  const hasNoKeys = !isFirstLoad && me !== null && me.availableBalance <= 0;
  const ground = { backgroundColor: hasNoKeys ? Colors.white : Colors.lightergray };
  const nothing = isFirstLoad ? (
    <InfiniteLoading active style={ground} />
  ) : (
    <SText cls="secondary center" style={styles.nothing}>
      {trans('myPoints.numRequests')}
    </SText>
  );
  return (
    <SectionList
      {...listProps(list, nothing)}
      ref={drawn}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => (
        <ListSectionHeader uppercase title={section.title} style={[styles.title, ground]} />
      )}
      renderItem={({ item }) => <Movement movement={item} myId={me?.id} />}
      ItemSeparatorComponent={Gap}
      ListHeaderComponent={
        <>
          <Balance />
          {hasNoKeys && <NoKeys />}
        </>
      }
      stickySectionHeadersEnabled={false}
      bounces={false}
      style={ground}
    />
  );
}

/** Reserved keys first. */
function useMovements() {
  const { process, historic } = useSelector((state) => state.points.points);
  const { noMore } = useSelector((state) => state.points.pagination);
  const sections = [
    { key: 'process', title: trans('myPoints.inProcess'), data: process },
    { key: 'historic', title: trans('myPoints.historic'), data: historic },
  ];
  return {
    rows: [...process, ...historic],
    sections: sections.filter(({ data }) => data.length > 0),
    noMore,
  };
}

/** How many keys the member has, where they come from, and the ways to get and use them. */
function Balance() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const ask = useQuestion();
  const me = useSelector(({ myProfile }) => myProfile.profile);
  async function use() {
    if (await ask(modalCatalogue.MY_POINTS_USE)) dispatch(navigation.discoverProducts());
  }
  return (
    <HeaderBand>
      <Box types="row" style={styles.balance}>
        <Touchable onPress={() => navigate('Levels')} style={styles.karma}>
          <KarmaBadge karmaLevel={me?.karmaLevel} availableBalance={me?.availableBalance} />
        </Touchable>
        <Box types="grow row-center" style={styles.figures}>
          <Figure count={me?.balance.availableKarmaBalance ?? 0} text={trans('myPoints.karma')} />
          <View style={styles.rule} />
          <Figure count={earnedOf(me?.balance)} text={trans('myPoints.earned')} />
        </Box>
      </Box>
      <Box types="row" style={styles.buttons}>
        <Box types="grow">
          <RoundButton
            types="stretch small white semibold pb0"
            text={trans('myPoints.receive')}
            onPress={() => dispatch(navigation.getPoints())}
          />
        </Box>
        <Box types="grow">
          <RoundButton
            types="stretch small white-outline semibold pb0"
            colors={['transparent', 'transparent']}
            text={trans('myPoints.use')}
            onPress={use}
          />
        </Box>
      </Box>
    </HeaderBand>
  );
}

const Figure = ({ count, text }: { count: number; text: string }) => (
  <Box types="align-center">
    <SText cls="white bold" style={styles.figure}>
      {count}
    </SText>
    <SText cls="white size13">{text}</SText>
  </Box>
);

function NoKeys() {
  const dispatch = useDispatch();
  return (
    <NoResults
      transparent
      hideImage
      {...titled('myPoints.noResults')}
      btnOk={trans('myPoints.noResults.btn')}
      btnOkLeftIcon="plus"
      action={() => dispatch(navigation.publishProduct())}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  balance: { gap: 16 },
  // The badge unfolds to this width.
  karma: { width: horizontal(120), minHeight: 44, justifyContent: 'center' },
  figures: { gap: 16 },
  figure: { fontSize: horizontal(28), lineHeight: horizontal(32) },
  rule: { width: 1, height: 36, backgroundColor: Colors.whiteFadded },
  buttons: { gap: 12, marginTop: 16 },
  title: { marginTop: 8 },
  gap: { height: 12 },
  nothing: { padding: 40 },
});
