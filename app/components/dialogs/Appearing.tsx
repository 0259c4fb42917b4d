import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, type View } from 'react-native';
import { device } from '../../platform/device';
import { moving } from '../../platform/motion';
import { readFrom } from '../../platform/screenReader';
import { Metrics } from '../../theme/metrics';
import { useSettled } from '../basics/useSettled';

interface Props {
  /** Turns false to let it leave as it came. */
  visible?: boolean;
  /** Rises from the foot of the screen; otherwise it fades in. */
  slides?: boolean;
  /** How much of it is there at once: 0 is nothing. */
  from?: number;
  onGone?: () => void;
  children: ReactNode;
}

/** Fills the screen with what it holds, not all at once. */
export function Appearing({ visible = true, slides = false, from = 0, onGone, children }: Props) {
  const [progress] = useState(() => new Animated.Value(from));
  const frame = useRef<View>(null);
  const isSettled = useSettled();
  const rest = useEffectEvent(() => (visible ? readFrom(frame.current) : onGone?.()));
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: slides ? moving(300) : 300,
      easing: slides ? Easing.out(Easing.ease) : Easing.linear,
      useNativeDriver: device.os !== 'web',
    });
    animation.start(({ finished }) => finished && rest());
  }, [progress, visible, slides]);
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [Metrics.screenHeight, 0],
  });
  return (
    <Animated.View
      ref={frame}
      // What leaves takes no more touches, and lets none through: they were meant for it.
      pointerEvents={visible && isSettled ? 'auto' : 'box-only'}
      style={[
        StyleSheet.absoluteFill,
        slides ? { transform: [{ translateY }] } : { opacity: progress },
      ]}
    >
      {children}
    </Animated.View>
  );
}
