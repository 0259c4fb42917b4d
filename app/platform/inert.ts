import type { RefCallback } from 'react';
import type { View } from 'react-native';

/** For phones `aria-hidden` is enough; browsers also keep the keyboard out of what is covered. */
export const inert = (_isCovered: boolean): RefCallback<View> | undefined => undefined;
