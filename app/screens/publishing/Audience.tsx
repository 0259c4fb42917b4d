import { StyleSheet, View } from 'react-native';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { InputCheckBox } from '../../components/forms/InputCheckBox';
import type { ShareTo } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { audiencesOf, isTold, toggleTold, type Visibility } from './visibility';

interface Props {
  seen: Visibility;
  told?: ShareTo;
  onChange: (told?: ShareTo) => void;
}

/** Asks whom to tell of a published item, among those who may see it. */
export function Audience({ seen, told, onChange }: Props) {
  const may = audiencesOf(seen);
  return (['friends', 'groups'] as const)
    .filter((who) => may[who])
    .map((who) => (
      <Tick
        key={who}
        text={trans(`publish.publishedModal.shareText.${who}`)}
        checked={isTold(told, who)}
        onPress={() => onChange(toggleTold(told, who))}
      />
    ));
}

interface TickProps {
  text: string;
  checked: boolean;
  onPress: () => void;
}

/** A line to tick above the main button. */
export const Tick = ({ text, checked, onPress }: TickProps) => (
  <Touchable role="checkbox" aria-checked={checked} onPress={onPress} style={styles.line}>
    <InputCheckBox checked={checked} aria-hidden />
    <View style={styles.text}>
      <SText>{text}</SText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flex: 1 },
});
