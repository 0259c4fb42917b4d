import { StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { SText } from '../../components/basics/SText';
import { StatusButton } from '../../components/basics/StatusButton';
import { Touchable } from '../../components/basics/Touchable';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import type { ItemsTab } from './activityRules';

/** Leads the owner to what nobody sees any more. */
export const ExpiredNotice = ({
  tab,
  count,
  onPress,
}: {
  tab: ItemsTab;
  count: number;
  onPress: () => void;
}) => (
  <Touchable onPress={onPress} style={styles.notice}>
    <LinearGradient types="horizontal" style={styles.expired}>
      <SText cls="grow size14 semibold white">{trans(`profile.expired.${tab}`, { count })}</SText>
      <View style={styles.see}>
        <SText cls="size14 semibold accent">{trans('profile.actions.show')}</SText>
      </View>
    </LinearGradient>
  </Touchable>
);

export const ReactivateAll = ({ tab, onPress }: { tab: ItemsTab; onPress: () => void }) => (
  <StatusButton
    status="cancelled"
    iconLeft="video-restart"
    text={trans(`myActivity.${tab}.reactivateAll`)}
    fn={onPress}
  />
);

/** Tells visitors what else the member needs. */
export const AskedNotice = ({ count, hasWishes }: { count: number; hasWishes: boolean }) => (
  <Box types="align-center" style={styles.notice}>
    <View style={styles.asked}>
      <SText cls="size14 pink">{trans('profile.requesting.other', { count })}</SText>
    </View>
    {hasWishes && (
      <SText cls="size14 secondary center">
        {trans('profile.requesting.andTheseWishingOther')}
      </SText>
    )}
  </Box>
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  notice: { gap: 10, paddingHorizontal: baseSpacing, paddingBottom: 14 },
  expired: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 10,
  },
  see: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  asked: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.pink,
    borderRadius: 20,
  },
});
