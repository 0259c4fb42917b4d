import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { device } from '../../platform/device';
import { dropClick } from '../../platform/drag';
import { isStill } from '../../platform/motion';
import { Metrics } from '../../theme/metrics';

interface Props {
  /** Folds the row away; turned off again, it comes back the way it went. */
  isGone: boolean;
  /** Springs up when it is first drawn. */
  isNew?: boolean;
  /** A finger or mouse has thrown the row out. Without this it can't be moved. */
  onSwipe?: () => void;
  children: ReactNode;
}

const away = Metrics.screenWidth;

function spring(value: Animated.Value, toValue: number, useNativeDriver = device.os !== 'web') {
  if (isStill()) return Animated.timing(value, { toValue, duration: 0, useNativeDriver });
  const bounciness = toValue === 0 ? 0 : 8;
  return Animated.spring(value, { toValue, speed: 14, bounciness, useNativeDriver });
}

/** A row of a list that follows the finger and can be thrown out; the rows below close the gap. */
export function SwipeRow({ isGone, isNew = false, onSwipe, children }: Props) {
  const [{ x, presence, height }] = useState(() => ({
    x: new Animated.Value(0),
    presence: new Animated.Value(isNew ? 0 : 1),
    height: new Animated.Value(0),
  }));
  const [{ wasGone, isMoving }, setMotion] = useState({ wasGone: isGone, isMoving: false });
  if (wasGone !== isGone) setMotion({ wasGone: isGone, isMoving: true });
  const isFolded = isGone || isMoving;
  /** What the content needs; a folded row has a height of its own. */
  const natural = useRef(0);
  /** Where it was thrown to: left, right, or nowhere when a button closed it. */
  const [side, setSide] = useState(0);

  const [isSpringingUp] = useState(isNew);
  useEffect(() => {
    if (isSpringingUp) spring(presence, 1).start();
  }, [isSpringingUp, presence]);
  useEffect(() => {
    if (!isMoving) return;
    Animated.parallel([
      spring(x, isGone ? side * away : 0),
      spring(presence, isGone ? 0 : 1),
      spring(height, isGone ? 0 : natural.current, false),
    ]).start(({ finished }) => finished && setMotion({ wasGone: isGone, isMoving: false }));
  }, [isMoving, isGone, side, x, presence, height]);

  const pan = Gesture.Pan()
    .enabled(Boolean(onSwipe) && !isGone)
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onUpdate(({ translationX }) => x.setValue(translationX))
    .onEnd(({ translationX, velocityX }, isWhole) => {
      dropClick();
      const reach = translationX + velocityX / 5;
      if (!isWhole || Math.abs(reach) < away / 3) return spring(x, 0).start();
      setSide(Math.sign(reach));
      onSwipe?.();
    });

  const rotate = x.interpolate({ inputRange: [-away, away], outputRange: ['-6deg', '6deg'] });
  const scale = presence.interpolate({ inputRange: [0, 1], outputRange: [0.7, 1] });
  return (
    <Animated.View style={isFolded && { height }}>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            if (isFolded) return;
            natural.current = layout.height;
            height.setValue(layout.height);
          }}
        >
          <Animated.View
            style={{ opacity: presence, transform: [{ translateX: x }, { rotate }, { scale }] }}
          >
            {(!isGone || isMoving) && children}
          </Animated.View>
        </View>
      </GestureDetector>
    </Animated.View>
  );
}
