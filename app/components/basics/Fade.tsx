import type { ComponentProps } from 'react';
import { Animated } from 'react-native';
import { useVisibility } from './useVisibility';

type Props = ComponentProps<typeof Animated.View> & { visible: boolean };

/** Shows and hides its content with a fade and a slight zoom. */
export function Fade({ visible, style, children, ...props }: Props) {
  const { visibility, isDrawn, frame } = useVisibility(visible, 300);
  const scale = visibility.interpolate({ inputRange: [0, 1], outputRange: [1.1, 1] });
  return (
    <Animated.View
      ref={frame}
      // The second touch of a double tap isn't for what lies beneath.
      pointerEvents={visible ? 'auto' : 'box-only'}
      {...props}
      style={[isDrawn && style, { opacity: visibility, transform: [{ scale }] }]}
    >
      {isDrawn && children}
    </Animated.View>
  );
}
