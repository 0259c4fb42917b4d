import { StyleSheet } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { SText } from '../../components/basics/SText';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

type Props = { text: string; color: 'orange' | 'pink' };

/** What the service itself says between the messages. */
export const ChatNote = ({ text, color }: Props) => (
  <Box types={`row ${color}-faded`} style={styles.note}>
    <Box types={`center-all circle ${color}`} style={styles.badge}>
      <Icon name="notifications" size={14} color={Colors.white} />
    </Box>
    <SText cls="grow size14">{text}</SText>
  </Box>
);

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  note: { gap: 10, padding: 8, borderRadius: 21 },
  badge: { width: horizontal(25), height: horizontal(25) },
});
