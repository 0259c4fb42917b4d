import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { thinLine } from '../../../theme/boxNames';
import { Colors } from '../../../theme/colors';
import { Metrics } from '../../../theme/metrics';
import { Box } from '../../basics/Box';
import { Icon } from '../../basics/Icon';
import { Card, Circle, Line, loading } from './SkeletonShapes';

type Styled = { style?: StyleProp<ViewStyle> };
const { horizontal } = Metrics.scale;

/** A page of rows of one kind. */
const listOf = (Row: ComponentType<Styled>, types: string, gap: number, count = 10) =>
  function SkeletonList({ num = count }: { num?: number }) {
    return (
      <Box {...loading} types={types} style={{ gap }}>
        {Array.from({ length: num }, (_, row) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
          <Row key={row} />
        ))}
      </Box>
    );
  };

/** Two lines beside a picture. */
const Beside = ({ across, widths }: { across: number; widths: [number, number] }) => (
  <Box types="row push-left" style={styles.beside}>
    <Circle size={across} />
    <Box style={styles.lines}>
      {widths.map((width) => (
        <Line key={width} width={width} style={styles.line} />
      ))}
    </Box>
  </Box>
);

export const SkeletonUserGlance = ({ style }: Styled) => (
  <Card style={[styles.glance, style]}>
    <Beside across={60} widths={[110, 60]} />
    <Box types="row hr-t" style={styles.figures}>
      <Beside across={22} widths={[80, 60]} />
      <Beside across={22} widths={[80, 60]} />
    </Box>
  </Card>
);
export const SkeletonUserFriends = listOf(SkeletonUserGlance, 'pa-spacing', 12, 6);

export const SkeletonUserGift = ({ style }: Styled) => (
  <Card types="row push-left" height={horizontal(96)} style={[styles.gift, style]}>
    <Circle size={horizontal(72)} />
    <Box style={styles.lines}>
      <Line width={90} style={styles.line} />
      <Line width={170} type="title" style={styles.line} />
      <Line width={80} style={styles.tag} />
    </Box>
  </Card>
);
export const SkeletonUserGifts = listOf(SkeletonUserGift, 'padded-horizontal', 14);

export const SkeletonUserItem = ({ style }: Styled) => (
  <Card types="row push-left" style={[styles.place, style]}>
    <Circle size={26} />
    <Circle size={50} />
    <Box>
      <Line width={120} />
      <Box types="row push-left mt5" style={{ gap: 5 }}>
        <Box types="bordered" style={[styles.pill, { width: 35 }]} />
        <Box types="bordered" style={[styles.pill, { width: 170 }]} />
      </Box>
    </Box>
  </Card>
);
export const SkeletonUserItems = listOf(SkeletonUserItem, 'padded-horizontal', 12);

export const SkeletonFacebookUser = ({ style }: Styled) => (
  <Card types="row push-left" style={[styles.friend, style]}>
    <Circle size={50} />
    <Line width={120} style={styles.line} />
  </Card>
);
export const SkeletonFacebookFriends = listOf(SkeletonFacebookUser, 'padded', 12, 5);

export const SkeletonGroup = ({ style }: Styled) => (
  <Card types="row push-left" style={[styles.group, style]}>
    <View style={styles.groupPicture} />
    <Box types="ml15" style={{ gap: 10 }}>
      <Line width={150} />
      <Line width={100} />
    </Box>
  </Card>
);

export const SkeletonHomeCard = () => (
  <Box types="row push-right" style={styles.homeHolder}>
    <Card types="row push-left" style={styles.homeCard}>
      <Circle size={45} />
      <Box types="ml15" style={{ gap: 5 }}>
        <Line width={200} />
        <Line width={200} />
        <Line width={200} />
      </Box>
    </Card>
  </Box>
);
export const SkeletonHomeCards = listOf(SkeletonHomeCard, '', 0);

export const SkeletonChatListItem = () => (
  <Box types="row margin-horizontal pt10 pb10" style={styles.chat}>
    <Box types="row">
      <View style={styles.photo} />
      <Box types="ml10" style={{ width: 150 }}>
        <Line style={{ height: 20 }} />
        <Box types="row push-left">
          <Circle size={horizontal(24)} style={{ marginRight: 5 }} />
          <Line width={100} />
        </Box>
      </Box>
    </Box>
    <Box types="row" style={{ gap: 10 }}>
      <Line width={50} />
      <Icon name="chevron-right" size={12} color={Colors.gray} />
    </Box>
  </Box>
);
export const SkeletonChatList = listOf(SkeletonChatListItem, 'container pt10', 0);

/** Nothing shows this one yet. */
export const SkeletonCategoryList = ({ num = 8, style }: Styled & { num?: number }) => (
  <Box {...loading} types="row-top" style={[styles.categories, style]}>
    {Array.from({ length: num }, (_, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
      <Circle key={at} size={50} />
    ))}
  </Box>
);

const styles = StyleSheet.create({
  beside: { flex: 1, gap: 12 },
  lines: { gap: 10 },
  line: { marginBottom: 0 },
  glance: { gap: 12 },
  figures: { paddingTop: 15, paddingBottom: 3 },
  gift: { gap: 14, padding: 12 },
  tag: { height: 24, marginBottom: 0, borderRadius: 12 },
  place: { gap: 10, paddingVertical: 12, paddingHorizontal: 10 },
  friend: { gap: 12, padding: 12 },
  pill: { height: 25, borderRadius: 15 },
  homeHolder: { margin: 15, marginBottom: 5, marginLeft: 0 },
  homeCard: { width: Metrics.screenWidth - 63, paddingLeft: 13, borderRadius: 4 },
  group: { padding: 0, overflow: 'hidden' },
  groupPicture: { width: horizontal(100), height: 100, backgroundColor: Colors.gray },
  chat: { borderBottomWidth: thinLine, borderBottomColor: Colors.border },
  photo: {
    width: horizontal(48),
    height: horizontal(48),
    borderRadius: 10,
    backgroundColor: Colors.gray,
  },
  categories: { gap: 15, marginVertical: 5 },
});
