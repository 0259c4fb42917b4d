import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '../../components/basics/Box';
import { RoundButton } from '../../components/basics/RoundButton';
import { type RequestHandlers, stageOf } from '../../core/exchange';
import type { RequestStatus } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';

type Props = RequestHandlers & {
  status: RequestStatus;
  iAmGiver: boolean;
  /** The gift is promised to another member. */
  isTaken?: boolean;
  /** What was pressed last is still going on. */
  busy?: boolean;
};

/** The bar of a chat with what the member can do about its request. */
export function ProductRequestHandler(props: Props) {
  const { status, iAmGiver, isTaken, busy, ...handlers } = props;
  const [pressed, setPressed] = useState<keyof RequestHandlers>();
  const actions = stageOf(status).actions[iAmGiver ? 'giver' : 'receiver'].filter(
    ({ does }) => !(isTaken && does === 'onAcceptRequest'),
  );
  if (!actions.length) return null;
  return (
    <Box types="row white hr-t hr-b padded-horizontal" style={styles.bar}>
      {actions.map(({ text, does }) => (
        <View key={does} style={endsIt(does) ? styles.narrow : styles.wide}>
          <RoundButton
            types={`stretch small pb0 ${endsIt(does) ? 'outline' : 'semibold'}`}
            text={trans(text)}
            busy={busy && does === pressed}
            disabled={busy}
            onPress={() => {
              setPressed(does);
              handlers[does]();
            }}
          />
        </View>
      ))}
    </Box>
  );
}

const endsIt = (does: keyof RequestHandlers) =>
  does === 'onRejectRequest' || does === 'onRejectTrateRequest';

const styles = StyleSheet.create({
  // The longer texts stand on the buttons that lead on.
  wide: { flex: 3 },
  narrow: { flex: 2 },
  bar: { gap: Metrics.grid.baseSpacing, paddingVertical: 8 },
});
