import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type View } from 'react-native';
import { device } from '../../platform/device';
import { moving } from '../../platform/motion';
import { readFrom } from '../../platform/screenReader';

/**
 * An animated value that follows `visible` between 0 and 1, and whether there is anything to draw:
 * what fades out stays until it has gone. A view that is given `frame` is read aloud once it's there.
 */
export function useVisibility(visible: boolean, duration: number) {
  const [visibility] = useState(() => new Animated.Value(visible ? 1 : 0));
  const [isDrawn, setDrawn] = useState(visible);
  const frame = useRef<View>(null);
  if (visible && !isDrawn) setDrawn(true);
  useEffect(() => {
    const animation = Animated.timing(visibility, {
      toValue: visible ? 1 : 0,
      duration: moving(duration),
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: device.os !== 'web',
    });
    animation.start(({ finished }) => {
      if (!finished) return;
      setDrawn(visible);
      if (visible) readFrom(frame.current);
    });
  }, [visible, visibility, duration]);
  return { visibility, isDrawn, frame };
}
