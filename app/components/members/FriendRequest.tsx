import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id, UserSummary } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { RoundButton } from '../basics/RoundButton';
import { SText } from '../basics/SText';

/** Each keeps its button busy as long as it takes. */
export interface RequestAnswers {
  onAcceptRequest: (id: Id) => unknown;
  onRejectRequest: (id: Id) => unknown;
  onBlockRequest: (id: Id) => unknown;
}
const answers = [
  ['onAcceptRequest', 'userGlance.acceptRequest'],
  ['onRejectRequest', 'userGlance.rejectRequest'],
  ['onBlockRequest', 'userGlance.blockRequest'],
] as const;

type Props = RequestAnswers & { member: Pick<UserSummary, 'id' | 'name' | 'reason'> };

/** Why somebody wants to be a friend, and what can be answered. */
export function FriendRequest({ member: { id, name, reason }, ...handlers }: Props) {
  const [given, setGiven] = useState<keyof RequestAnswers>();
  async function answer(does: keyof RequestAnswers) {
    setGiven(does);
    await handlers[does](id);
    setGiven(undefined);
  }
  return (
    <View style={styles.request}>
      {reason && <SText cls="size16 lightItalic center">{`"${reason}"`}</SText>}
      <Box types="row" style={styles.answers}>
        {answers.map(([does, text], place) => (
          <Box key={does} types="grow">
            <RoundButton
              types={`small stretch pb0 ${place ? 'outline' : ''}`}
              text={trans(text)}
              aria-label={`${trans(text)}: ${name}`}
              busy={given === does}
              disabled={given !== undefined && given !== does}
              onPress={() => answer(does)}
            />
          </Box>
        ))}
      </Box>
    </View>
  );
}

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  request: { ...BasicStyles.border.hr.top, gap: baseSpacing, padding: baseSpacing },
  answers: { gap: 8 },
});
