import { LinearGradient as Gradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { type GradientName, gradientLook } from '../../theme/gradientNames';
import type { Names } from '../../theme/names';

type Props<S extends string> = Partial<ComponentProps<typeof Gradient>> & {
  types?: Names<S, GradientName>;
};

/** A box filled with a gradient: the brand's red unless `types` or `colors` say otherwise. */
export function LinearGradient<const S extends string>({ types, ...props }: Props<S>) {
  const { colors, start, end } = gradientLook(types);
  return (
    <Gradient
      {...props}
      colors={props.colors ?? colors}
      start={props.start ?? start}
      end={props.end ?? end}
    />
  );
}
