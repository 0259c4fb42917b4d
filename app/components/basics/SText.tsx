import type { ComponentProps } from 'react';
import { Animated, Text } from 'react-native';
import type { Names } from '../../theme/names';
import { type TextName, textStyle } from '../../theme/textNames';

type Props<S extends string> = ComponentProps<typeof Text> & { cls?: Names<S, TextName> };

/** Every text: `<SText cls="size14 semibold">`. It keeps its size whatever the system's setting. */
export function SText<const S extends string>({ cls, style, ...props }: Props<S>) {
  return (
    <Text
      role={props.onPress ? 'button' : undefined}
      lineBreakStrategyIOS="push-out"
      {...props}
      style={[props.numberOfLines !== 1 && web, textStyle(cls), style]}
      allowFontScaling={false}
    />
  );
}

const web = { textWrap: 'pretty' } as object;

/** The same with a style that may move. */
export const AnimatedSText = Animated.createAnimatedComponent(SText);
