import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { rankOf } from '../../core/karma';
import { faceOf } from '../../core/pictures';
import type { UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Box } from '../basics/Box';
import { SText } from '../basics/SText';
import { Avatar } from './Avatar';
import { StatusBar } from './StatusBar';

type Props = {
  user: UserSummary;
  /** Adds the number of handshakes. */
  showTotal?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A member in a row of a ranking, with their handshakes. */
export const UserItem = ({ user, showTotal = false, style }: Props) => {
  const { total = 0, byProduct, byWish } = user.handshakes ?? {};
  return (
    <Box types="row push-left" style={style}>
      <Avatar types="withItem" image={{ uri: faceOf(user) }} rank={rankOf(user.karmaLevel)} />
      <Box types="grow" style={styles.facts}>
        <SText numberOfLines={1}>{user.name}</SText>
        <Box types="row push-left" style={styles.facts}>
          {showTotal && (
            <Box types="bordered center-all" style={styles.total}>
              <SText aria-label={trans('spoken.exchanges', { count: total })} cls="size14 semibold">
                {total}
              </SText>
            </Box>
          )}
          <StatusBar primary={byProduct} secondary={byWish} />
        </Box>
      </Box>
    </Box>
  );
};

const styles = StyleSheet.create({
  facts: { gap: 5 },
  total: { minWidth: 35, height: 25, paddingHorizontal: 5, borderRadius: 15 },
});
