import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import type { BoxName } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { addNames, type Names } from '../../theme/names';
import { Box } from './Box';
import { Icon } from './Icon';
import { SText } from './SText';
import { Touchable } from './Touchable';

const { red, white, warning, success } = Colors;
const open = { bar: white, border: red, text: red, well: red, icon: white };
const running = { bar: warning, border: warning, text: white, well: white, icon: warning };
const done = { bar: success, border: success, text: white, well: white, icon: success };
const looks = {
  default: open,
  offering: open,
  requested: open,
  rejected: open,
  cancelled: open,
  assigned: running,
  accepted: running,
  delivered: running,
  rated: running,
  pendingDelivering: { ...running, icon: success },
  completedReceiver: done,
  completedGiver: done,
};

type Props<S extends string> = {
  text?: string;
  /** Stands after the text. */
  content?: ReactNode;
  status?: keyof typeof looks;
  iconLeft?: IconName;
  iconRight?: IconName | null;
  /** Further names for the bar. */
  style?: Names<S, BoxName>;
  fn?: () => void;
};

/** A bar as wide as the screen, in the colours of how far a request or an item is. */
export function StatusButton<const S extends string>({
  text,
  content,
  status = 'default',
  iconLeft,
  iconRight = 'chevron-right',
  style,
  fn,
}: Props<S>) {
  const look = looks[status];
  return (
    <Box types="row mb-spacing ml-spacing mr-spacing">
      <Touchable onPress={fn} style={styles.button}>
        <Box
          types={addNames('row pt-spacing pb-spacing pl-spacing pr20', style)}
          style={[styles.bar, { backgroundColor: look.bar, borderColor: look.border }]}
        >
          {iconLeft && (
            <Box
              types="center-all mr-spacing"
              style={[styles.well, { backgroundColor: look.well }]}
            >
              <Icon name={iconLeft} size={16} color={look.icon} />
            </Box>
          )}
          {text && (
            <SText cls="grow" style={{ color: look.text }}>
              {text}
            </SText>
          )}
          {content}
          {iconRight && <Icon name={iconRight} size={12} color={look.text} />}
        </Box>
      </Touchable>
    </Box>
  );
}

const well = Metrics.scale.horizontal(32);
const styles = StyleSheet.create({
  button: { flex: 1 },
  bar: { borderWidth: 1, borderRadius: 5 },
  well: { width: well, height: well, borderRadius: well / 2 },
});
