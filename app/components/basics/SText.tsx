import type { ComponentProps } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import type { Names } from '../../theme/names';
import { type TextName, textStyle } from '../../theme/textNames';

type Props<S extends string> = ComponentProps<typeof Text> & { cls?: Names<S, TextName> };

/** Every text: `<SText cls="size14 semibold">`. It keeps its size whatever the system's setting. */
export function SText<const S extends string>({ cls, style, ...props }: Props<S>) {
  const look = textStyle(cls);
  const breaks = look.textAlign === 'center' ? balanced : orphanless;
  return (
    <Text
      role={props.onPress ? 'button' : undefined}
      lineBreakStrategyIOS="push-out"
      textBreakStrategy={breaks.android}
      {...props}
      style={[breaks.web, look, style]}
      allowFontScaling={false}
    />
  );
}

const web = StyleSheet.create({
  pretty: { textWrapStyle: 'pretty' } as object,
  balance: { textWrapStyle: 'balance' } as object,
});
/** How lines break, on each platform in its own words: no word stands alone in the last one. */
const orphanless = { android: 'highQuality', web: web.pretty } as const;
/** Centred lines are of about one length. */
const balanced = { android: 'balanced', web: web.balance } as const;

/** The same with a style that may move. Nothing shows it yet. */
export const AnimatedSText = Animated.createAnimatedComponent(SText);
