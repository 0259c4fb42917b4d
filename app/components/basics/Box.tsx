import type { ComponentProps, Ref } from 'react';
import { View } from 'react-native';
import { type BoxName, boxStyle } from '../../theme/boxNames';
import type { Names } from '../../theme/names';

export type BoxProps<S extends string> = ComponentProps<typeof View> & {
  types?: Names<S, BoxName>;
  ref?: Ref<View>;
};

/** The layout container: `<Box types="row pa-spacing">`. */
export function Box<const S extends string>({ types, style, ...props }: BoxProps<S>) {
  return <View {...props} style={[boxStyle(types), style]} />;
}
