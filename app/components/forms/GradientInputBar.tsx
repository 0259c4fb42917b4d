import type { ComponentProps } from 'react';
import { LinearGradient } from '../basics/LinearGradient';
import { InputBar } from './InputBar';

/** The field of searches under a red header. */
export function GradientInputBar(props: Omit<ComponentProps<typeof InputBar>, 'white'>) {
  return (
    <LinearGradient types="horizontal">
      <InputBar {...props} white />
    </LinearGradient>
  );
}
