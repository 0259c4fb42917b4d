import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { IconName } from '../assets/glyphs';
import { Box } from '../components/basics/Box';
import { Icon } from '../components/basics/Icon';
import { SText } from '../components/basics/SText';
import { Switch } from '../components/forms/Switch';
import { Colors } from '../theme/colors';

type Props = { name: string; icon: IconName; tintColor: string; selected?: boolean };

/** The switch of a social network, which keeps its state to itself. */
export function SocialSwitch({ name, icon, tintColor, selected = false }: Props) {
  const [isOn, setOn] = useState(selected);
  const color = isOn ? tintColor : Colors.disabled;
  return (
    <Box types="row" style={styles.row}>
      <Box types="row">
        <Icon name={icon} size={20} avoidScale color={color} style={styles.icon} />
        <SText cls="small" style={{ color }}>
          {name}
        </SText>
      </Box>
      <Switch aria-label={name} value={isOn} onValueChange={setOn} />
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, paddingVertical: 14 },
  icon: { width: 20, marginRight: 10 },
});
