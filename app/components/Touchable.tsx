import type { ComponentProps } from 'react';
import { TouchableOpacity, View } from 'react-native';

/** What can be pressed; without `onPress` it is a plain box. Give one without text a label. */
export function Touchable(props: ComponentProps<typeof TouchableOpacity>) {
  return props.onPress ? <TouchableOpacity role="button" {...props} /> : <View {...props} />;
}
