import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type RequestHandlers, stageOf } from '../../core/exchange';
import type { RequestStatus } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';
import { Box } from '../Box';
import { RoundButton } from '../RoundButton';

type Props = RequestHandlers & {
  status: RequestStatus;
  iAmGiver: boolean;
  /** What was pressed last is still going on. */
  busy?: boolean;
};

/** The bar of a chat with what the member can do about its request. */
export function ProductRequestHandler({ status, iAmGiver, busy, ...handlers }: Props) {
  const [pressed, setPressed] = useState<keyof RequestHandlers>();
  const actions = stageOf(status).actions[iAmGiver ? 'giver' : 'receiver'];
  if (!actions.length) return null;
  return (
    <Box types="row white hr-t hr-b padded-horizontal" style={styles.bar}>
      {actions.map(({ text, does }, place) => (
        <Box key={does} types="grow">
          <RoundButton
            types={`stretch small pb0 ${place ? 'outline' : 'semibold'}`}
            text={trans(text)}
            busy={busy && does === pressed}
            disabled={busy}
            onPress={() => {
              setPressed(does);
              handlers[does]();
            }}
          />
        </Box>
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: { gap: Metrics.grid.baseSpacing, paddingVertical: 8 },
});
