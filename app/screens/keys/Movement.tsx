import { Image, StyleSheet, View } from 'react-native';
import Images, { rankPicture } from '../../assets/images';
import { Box } from '../../components/basics/Box';
import { Card } from '../../components/basics/Card';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { formatDate } from '../../core/format';
import type { Id, PointsMovement } from '../../core/records';
import { Picture } from '../../platform/Picture';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { lookOf, otherPartyOf, sightOf, signed } from './movements';

/** Keys that came, went, or are reserved: what for, from whom, and what was left. */
export function Movement({ movement, myId }: { movement: PointsMovement; myId?: Id }) {
  const { label, color } = lookOf(movement);
  const { amount, date, final, process, reason } = movement;
  return (
    <Card style={styles.card}>
      <Sight movement={movement} />
      <View style={styles.facts}>
        <Box types="row push-left" style={styles.line}>
          <View style={[styles.pill, { backgroundColor: color }]}>
            <SText cls="white semibold" numberOfLines={1} style={styles.label}>
              {label}
            </SText>
          </View>
          <SText cls="secondary" numberOfLines={1} style={styles.date}>
            {formatDate(date).toUpperCase()}
          </SText>
        </Box>
        <Box types="row" style={styles.line}>
          <SText cls="grow semibold" numberOfLines={1}>
            {reason}
          </SText>
          <SText cls="size18 bold" style={{ color: process ? Colors.darkgray : color }}>
            {signed(amount)}
          </SText>
        </Box>
        <Box types="row" style={styles.line}>
          <SText cls="grow size14 secondary" numberOfLines={1}>
            {otherPartyOf(movement, myId)}
          </SText>
          {!process && <SText cls="size14 secondary">{final}</SText>}
        </Box>
      </View>
    </Card>
  );
}

function Sight({ movement }: { movement: PointsMovement }) {
  const sight = sightOf(movement);
  if (sight.kind === 'photo')
    return <Picture source={{ uri: sight.url }} style={[styles.sight, styles.photo]} />;
  const { icon, color, ground } = lookOf(movement);
  return (
    <Box
      types="center-all"
      style={[styles.sight, sight.kind === 'icon' && { backgroundColor: ground }]}
    >
      {sight.kind === 'icon' && <Icon name={icon} size={24} color={color} />}
      {sight.kind === 'bought' && <Image source={Images.premium.keyRed} style={styles.bought} />}
      {sight.kind === 'karma' && <Image source={rankPicture(sight.level)} style={styles.badge} />}
      {sight.kind === 'keys' && (
        <Box types="center-all" style={[styles.badge, styles.keys]}>
          <Image source={Images.key} style={styles.key} />
          {sight.count !== '' && (
            <SText cls="size12 semibold center" style={styles.count}>
              {sight.count}
            </SText>
          )}
        </Box>
      )}
    </Box>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    height: 100,
    marginHorizontal: Metrics.grid.baseSpacing,
    overflow: 'hidden',
  },
  sight: { width: horizontal(100), height: 100 },
  photo: { backgroundColor: Colors.gray },
  bought: { width: 75, height: 75 },
  badge: BasicStyles.sizeRounded(64, undefined, true),
  keys: { backgroundColor: Colors.green },
  key: { width: 40, height: 40 },
  count: {
    position: 'absolute',
    right: -4,
    bottom: 0,
    minWidth: 22,
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderRadius: 11,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.light,
  },
  facts: { flex: 1, justifyContent: 'center', gap: 5, paddingHorizontal: 10 },
  line: { gap: 6 },
  pill: { height: 20, justifyContent: 'center', paddingHorizontal: 7, borderRadius: 10 },
  label: { fontSize: horizontal(11), lineHeight: horizontal(14) },
  date: { flexShrink: 1, fontSize: horizontal(10), lineHeight: horizontal(14) },
});
