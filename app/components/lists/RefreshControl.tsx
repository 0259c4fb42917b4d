import type { ComponentProps } from 'react';
import { RefreshControl as PlatformControl } from 'react-native';
import { Colors } from '../../theme/colors';

/** Loads a list anew when it is pulled down. */
export function RefreshControl(props: ComponentProps<typeof PlatformControl>) {
  return <PlatformControl tintColor={Colors.red} colors={[Colors.red]} {...props} />;
}
