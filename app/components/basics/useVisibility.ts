import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { device } from '../../platform/device';

/**
 * An animated value that follows `visible` between 0 and 1, and whether there is anything to draw:
 * what fades out stays until it has gone.
 */
export function useVisibility(visible: boolean, duration: number) {
  const [visibility] = useState(() => new Animated.Value(visible ? 1 : 0));
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);
  useEffect(() => {
    const animation = Animated.timing(visibility, {
      toValue: visible ? 1 : 0,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: device.os !== 'web',
    });
    animation.start(({ finished }) => finished && setDrawn(visible));
  }, [visible, visibility, duration]);
  return { visibility, isDrawn };
}
