import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Metrics } from '../../theme/metrics';
import { Box } from '../basics/Box';
import { SText } from '../basics/SText';

type Props = {
  title: string;
  subtitle1?: string;
  subtitle2?: string;
  note?: string;
  /** Of all texts. */
  textStyle?: StyleProp<TextStyle>;
};

/** The card above what lies farther away, when nothing is near the member. */
export function NoNearbyResults({ title, subtitle1, subtitle2, note, textStyle }: Props) {
  const lines = [
    ['size18 semibold', title],
    ['size14 mt5', subtitle1],
    ['size14 mt5', subtitle2],
    ['size14 darkygray mt5', note],
  ] as const;
  return (
    <Box types="white" style={styles.card}>
      {lines.map(
        ([cls, text]) =>
          text && (
            <SText key={text} cls={`center ${cls}`} style={textStyle}>
              {text}
            </SText>
          ),
      )}
    </Box>
  );
}

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  card: { margin: horizontal(10), padding: horizontal(10), borderRadius: horizontal(8) },
});
