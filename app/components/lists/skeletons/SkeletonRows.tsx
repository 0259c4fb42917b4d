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

export const SkeletonUserGlance = ({ style }: Styled) => (
  <Card types="row white" style={style}>
    <Circle size={60} />
    <Box types="grow pl30 mt10" style={{ gap: 5 }}>
      <Line width={155} />
      <Box types="row push-left" style={{ gap: 15 }}>
        <Line width={70} />
        <Line width={70} />
      </Box>
      <Line width={155} />
    </Box>
  </Card>
);
export const SkeletonUserFriends = listOf(SkeletonUserGlance, 'pa-spacing', 12);

export const SkeletonUserGift = ({ style }: Styled) => (
  <Card types="row push-left white" style={style}>
    <Circle size={70} />
    <Box types="ml10 mt10" style={{ gap: 15 }}>
      <Line width={100} />
      <Line width={180} />
      <Line width={120} />
    </Box>
  </Card>
);
export const SkeletonUserGifts = listOf(SkeletonUserGift, 'pa-spacing', 15);

export const SkeletonUserItem = ({ style }: Styled) => (
  <Card types="row push-left white" style={style}>
    <Circle size={50} />
    <Box types="ml15">
      <Line width={120} />
      <Box types="row push-left mt5" style={{ gap: 5 }}>
        <Box types="bordered" style={[styles.pill, { width: 35 }]} />
        <Box types="bordered" style={[styles.pill, { width: 170 }]} />
      </Box>
    </Box>
  </Card>
);
export const SkeletonUserItems = listOf(SkeletonUserItem, 'padded-horizontal', 10);

export const SkeletonFacebookUser = ({ style }: Styled) => (
  <Card types="row push-left white" style={style}>
    <Circle size={50} />
    <Box types="ml15">
      <Line width={120} />
      <Line width={70} />
    </Box>
  </Card>
);
export const SkeletonFacebookFriends = listOf(SkeletonFacebookUser, 'padded', 10, 5);

export const SkeletonGroup = ({ style }: Styled) => (
  <Card types="row push-left white" style={[styles.group, style]}>
    <View style={styles.groupPicture} />
    <Box types="ml15" style={{ gap: 10 }}>
      <Line width={150} />
      <Line width={100} />
    </Box>
  </Card>
);

export const SkeletonHomeCard = () => (
  <Box types="row push-right" style={styles.homeHolder}>
    <Card types="row push-left white" style={styles.homeCard}>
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

export const SkeletonCategoryList = ({ num = 8, style }: Styled & { num?: number }) => (
  <Box {...loading} types="row-top" style={[styles.categories, style]}>
    {Array.from({ length: num }, (_, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
      <Circle key={at} size={50} />
    ))}
  </Box>
);

const styles = StyleSheet.create({
  pill: { height: 25, borderRadius: 15 },
  homeHolder: { margin: 15, marginBottom: 5, marginLeft: 0 },
  homeCard: { width: Metrics.screenWidth - 63, paddingLeft: 13, borderRadius: 4 },
  group: { padding: 0, overflow: 'hidden' },
  groupPicture: { width: 100, height: 100, backgroundColor: Colors.gray },
  chat: { borderBottomWidth: thinLine, borderBottomColor: Colors.border },
  photo: {
    width: horizontal(48),
    height: horizontal(48),
    borderRadius: 10,
    backgroundColor: Colors.gray,
  },
  categories: { gap: 15, marginVertical: 5 },
});
