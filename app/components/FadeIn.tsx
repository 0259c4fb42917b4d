import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { device } from '../platform/device';

type Props = ComponentProps<typeof Animated.View> & {
  /** How much of it shows at first, from 0 to 1. */
  from?: number;
};

/** Comes into view as it is drawn first; with a new `key` it does so again. */
export function FadeIn({ from = 0, style, ...props }: Props) {
  const [opacity] = useState(() => new Animated.Value(from));
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: device.os !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return <Animated.View {...props} style={[style, { opacity }]} />;
}
