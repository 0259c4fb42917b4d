import { StyleSheet, View } from 'react-native';
import type { Id, UserProfile } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Colors } from '../../theme/colors';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { reportFace } from './memberFigures';

/** Each opens a list: of the member, or of the signed-in one where the id is null. */
export interface RewardHandlers {
  onPressRatings?: (of: { id: Id | null }) => void;
  onPressThanks?: (of: { id: Id | null }) => void;
  onPressReports?: (of: { id: Id | null }) => void;
}
type Props = RewardHandlers & { user: { id: Id } & Partial<UserProfile>; itsMe?: boolean };

/** How others rated, thanked and reported a member. */
export function Rewards({ user, itsMe, onPressRatings, onPressThanks, onPressReports }: Props) {
  const { rating = 0, ratingCount, gratefulCount, thanksCount = 0, reports } = user;
  // The short record of a member leaves all of it out.
  if (ratingCount === undefined) return null;
  const of = { id: itsMe ? null : user.id };
  const press = (open?: (of: { id: Id | null }) => void) => open && (() => open(of));
  const face = reports && reportFace(reports.count);
  const mark = String(rating).replace('.', ',');
  return (
    <Box types="row" style={styles.counters}>
      <Touchable
        aria-label={`${trans('spoken.rating', { value: mark })}, ${trans('profileRatings.rating', { count: ratingCount })}`}
        onPress={press(onPressRatings)}
        style={styles.counter}
      >
        <SText cls="size16 bold">{mark}</SText>
        <Icon name="star" color={Colors.red} />
        <SText cls="size14 secondary">{`(${ratingCount})`}</SText>
      </Touchable>
      <Rule />
      <Touchable onPress={press(onPressThanks)} style={styles.counter}>
        <SText cls="size16 bold accent">{gratefulCount || thanksCount}</SText>
        <SText cls="size14">{trans('userGlance.userResume.thanks')}</SText>
      </Touchable>
      {face && (
        <>
          <Rule />
          <Touchable
            aria-label={trans('spoken.reports', { count: reports.count })}
            onPress={press(onPressReports)}
            style={[styles.counter, styles.reports]}
          >
            <Icon name={face.icon} size={24} color={Colors[face.color]} />
            {reports.count > 0 && <SText cls="size14 secondary">{`(${reports.count})`}</SText>}
          </Touchable>
        </>
      )}
    </Box>
  );
}

const Rule = () => <View style={styles.rule} />;

const styles = StyleSheet.create({
  counters: { gap: 5 },
  counter: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    minHeight: 44,
  },
  reports: { flexGrow: 0, minWidth: 60 },
  rule: { width: 1, height: 20, backgroundColor: Colors.gray },
});
