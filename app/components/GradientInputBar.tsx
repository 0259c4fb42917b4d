import type { ComponentProps } from 'react';
import { InputBar } from './InputBar';
import { LinearGradient } from './LinearGradient';

/** The field of searches under a red header. */
export function GradientInputBar(props: Omit<ComponentProps<typeof InputBar>, 'white'>) {
  return (
    <LinearGradient types="horizontal">
      <InputBar {...props} white />
    </LinearGradient>
  );
}
