import { Image, SectionList, StyleSheet, View } from 'react-native';
import Images from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { Icon } from '../../components/basics/Icon';
import { Loading } from '../../components/basics/Loading';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { listProps } from '../../components/lists/listProps';
import { NoResults } from '../../components/lists/NoResults';
import { usePagedList } from '../../components/lists/usePagedList';
import { Avatar } from '../../components/members/Avatar';
import { photoOf, smallFaceOf } from '../../core/pictures';
import type { Id, ProductSummary } from '../../core/records';
import { PRODUCT } from '../../core/statuses';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { useFocus, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import shortcuts from '../../state/shortcuts';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { markOf, requestsOf } from './openProcesses';

/** The gifts that the member is giving or has asked for. */
export default function ShortcutsScreen() {
  const { giveIds, wishIds, byId } = useSelector((state) => state.shortcuts);
  const of = (key: 'give' | 'wish', ids: Id[]) => ({
    key,
    title: trans(`shortcuts.section.${key}`, { count: ids.length }),
    data: ids.map((id) => byId[id] as ProductSummary),
  });
  const sections = [of('give', giveIds), of('wish', wishIds)].filter(({ data }) => data.length > 0);
  const list = usePagedList({
    rows: sections.flatMap(({ data }) => data),
    noMore: true,
    get: shortcuts.get,
  });
  useFocus(() => void list.load());
  if (list.isLoading) return <Loading active opacity={1} />;
  return (
    <SectionList
      {...listProps(list, <NoResults {...titled('shortcuts.noResults')} />)}
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => (
        <SText role="heading" cls="semibold" style={styles.title}>
          {section.title}
        </SText>
      )}
      renderItem={({ item, section }) => <Gift gift={item} isMine={section.key === 'give'} />}
      style={styles.list}
    />
  );
}

function Gift({ gift, isMine }: { gift: ProductSummary; isMine: boolean }) {
  const { navigate } = useNavigation();
  const url = photoOf(gift)?.thumbnail.url;
  const mark = markOf(gift.status, isMine);
  return (
    <View style={styles.gift}>
      {isMine && gift.status === PRODUCT.REJECTED && (
        <Box types="row push-left" style={styles.line}>
          <Icon name="error-circle" size={14} color={Colors.red} />
          <SText cls="size14 accent">{trans('shortcuts.pendingToReview')}</SText>
        </Box>
      )}
      <Card>
        <Touchable onPress={() => navigate('Product', { product: gift })} style={styles.row}>
          <Image source={url ? { uri: url } : Images.productDefault} style={styles.photo} />
          <View style={styles.facts}>
            <Box types="row" style={styles.line}>
              <SText cls="grow semibold" numberOfLines={1}>
                {gift.name}
              </SText>
              <Icon name="chevron-right" size={12} color={Colors.darkgray} />
            </Box>
            {!isMine && <Owner user={gift.user} />}
            {isMine && Boolean(requestsOf(gift)) && <View style={styles.room} />}
          </View>
        </Touchable>
        {isMine && <Requests gift={gift} />}
        {mark && (
          <Box types="center-all" style={styles.mark}>
            <Icon name={mark[0]} size={20} color={mark[1]} />
          </Box>
        )}
      </Card>
    </View>
  );
}

function Requests({ gift }: { gift: ProductSummary }) {
  const { navigate } = useNavigation();
  const count = requestsOf(gift);
  if (!count) return null;
  const open = gift.requests?.length ? () => navigate('RequestList', { product: gift }) : undefined;
  return (
    <Touchable
      aria-label={`${trans('shortcuts.requests')} ${count}: ${gift.name}`}
      onPress={open}
      style={[styles.requests, !open && styles.passive]}
    >
      <SText cls="secondary">
        {`${trans('shortcuts.requests')} `}
        <SText cls="semibold">{count}</SText>
      </SText>
    </Touchable>
  );
}

const Owner = ({ user }: Pick<ProductSummary, 'user'>) => (
  <Box types="row push-left" style={styles.line}>
    <Avatar types="product-glance" image={{ uri: smallFaceOf(user) }} />
    <SText cls="grow size14 secondary" numberOfLines={1}>
      {user.name}
    </SText>
  </Box>
);

const { baseSpacing } = Metrics.grid;
const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  list: { backgroundColor: Colors.lightergray },
  title: { padding: baseSpacing, backgroundColor: Colors.white },
  gift: { gap: 5, paddingHorizontal: baseSpacing, paddingVertical: 8 },
  row: { flexDirection: 'row', minHeight: 90 },
  photo: {
    width: horizontal(120),
    // As high as the row: the default picture would bring its own height.
    height: 'auto',
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
    backgroundColor: Colors.gray,
  },
  facts: { flex: 1, justifyContent: 'center', gap: 5, padding: 12 },
  line: { gap: 8 },
  room: { height: 44 },
  requests: {
    position: 'absolute',
    bottom: 12,
    left: horizontal(120) + 12,
    height: 44,
    justifyContent: 'center',
  },
  // A touch there is for the gift beneath.
  passive: { pointerEvents: 'none' },
  mark: {
    ...BasicStyles.sizeRounded(30),
    pointerEvents: 'none',
    position: 'absolute',
    top: 5,
    left: 5,
    backgroundColor: Colors.white,
  },
});
