import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { device } from '../platform/device';
import { Metrics } from '../theme/metrics';

interface Props {
  /** Folds the row away; turned off again, it comes back as it went. */
  isGone: boolean;
  /** Springs up as it is first drawn. */
  isNew?: boolean;
  /** A finger or mouse has thrown it out. Without this it can't be moved. */
  onSwipe?: () => void;
  children: ReactNode;
}

const away = Metrics.screenWidth;
const useNativeDriver = device.os !== 'web';
const spring = (value: Animated.Value, toValue: number, bounciness = 6) =>
  Animated.spring(value, { toValue, bounciness, speed: 14, useNativeDriver });

/** A row of a list that follows the finger and can be thrown out; the rows below close the gap. */
export function SwipeRow({ isGone, isNew = false, onSwipe, children }: Props) {
  const [{ x, presence, height }] = useState(() => ({
    x: new Animated.Value(0),
    presence: new Animated.Value(isNew ? 0 : 1),
    height: new Animated.Value(0),
  }));
  /** Only while it folds is the height its own and not that of its content. */
  const [isFolding, setFolding] = useState(isGone);
  if (isGone && !isFolding) setFolding(true);
  const natural = useRef(0);
  /** Where it was thrown to: left, right, or nowhere when a button closed it. */
  const side = useRef(0);

  useEffect(() => {
    if (isNew) spring(presence, 1).start();
  }, [isNew, presence]);

  const wasGone = useRef(false);
  useEffect(() => {
    if (isGone === wasGone.current) return;
    wasGone.current = isGone;
    if (isGone) height.setValue(natural.current);
    const fold = Animated.spring(height, {
      toValue: isGone ? 0 : natural.current,
      bounciness: isGone ? 0 : 6,
      speed: 14,
      useNativeDriver: false,
    });
    const move = Animated.parallel([
      spring(x, isGone ? side.current * away : 0),
      spring(presence, isGone ? 0 : 1),
      fold,
    ]);
    move.start(({ finished }) => {
      if (finished && !isGone) setFolding(false);
    });
  }, [isGone, x, presence, height]);

  const pan = usePanGesture({
    enabled: Boolean(onSwipe) && !isGone,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onUpdate: ({ translationX }) => x.setValue(translationX),
    onDeactivate: ({ translationX, velocityX, canceled }) => {
      const reach = translationX + velocityX / 5;
      if (canceled || Math.abs(reach) < away / 3) return spring(x, 0).start();
      side.current = Math.sign(reach);
      onSwipe?.();
    },
  });

  const tilt = x.interpolate({ inputRange: [-away, away], outputRange: ['-8deg', '8deg'] });
  const look = { opacity: presence, transform: [{ translateX: x }, { rotate: tilt }] };
  return (
    <Animated.View
      aria-hidden={isGone}
      pointerEvents={isGone ? 'none' : 'auto'}
      style={isFolding && { height }}
    >
      <GestureDetector gesture={pan} touchAction="pan-y">
        <View
          onLayout={({ nativeEvent }) => {
            natural.current = nativeEvent.layout.height;
          }}
          style={isFolding && styles.held}
        >
          <Animated.View style={look}>{children}</Animated.View>
        </View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  held: { position: 'absolute', left: 0, right: 0 },
});
