import type { ComponentProps } from 'react';
import { Switch as PlatformSwitch } from 'react-native';
import { Colors } from '../../theme/colors';

/** In browsers the knob has a colour of its own while it is on. */
const web = { activeThumbColor: Colors.white };

/** Turns a setting on and off. Give it a label. */
export function Switch(props: ComponentProps<typeof PlatformSwitch>) {
  return (
    <PlatformSwitch
      trackColor={{ true: Colors.primary, false: Colors.faded }}
      thumbColor={Colors.white}
      {...web}
      {...props}
    />
  );
}
