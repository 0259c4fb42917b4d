import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import {
  Gesture,
  GestureDetector,
  type PanGestureHandlerProps,
} from 'react-native-gesture-handler';
import { Screen, ScreenContainer } from 'react-native-screens';
import type { NavigatorState, Route } from '../core/route';
import { dropClick } from '../platform/drag';
import { moving } from '../platform/motion';
import { readFrom } from '../platform/screenReader';
import { Colors } from '../theme/colors';
import { Metrics } from '../theme/metrics';

/** A route that shows a navigator. */
export type OpenNavigator = Route & NavigatorState;

/** What draws a navigator is given. */
export interface NavigatorProps {
  route: OpenNavigator;
  focused: boolean;
  /** Draws what one of its routes shows. */
  scene: (route: Route, index: number) => ReactNode;
}

interface Props {
  state: NavigatorState;
  scene: NavigatorProps['scene'];
  /** Whether `upper` comes over `lower` from the left instead of from the right. */
  fromLeft?: (upper: Route, lower?: Route) => boolean;
  /** Whether a slide makes way for the next one instead of being covered by it. */
  yields?: boolean;
  lazy?: boolean;
  /** Which swipes are followed. */
  swipe: Required<Pick<PanGestureHandlerProps, 'enabled' | 'hitSlop' | 'activeOffsetX'>>;
  /** Hears the route that a finger has drawn into view. */
  onSwipe: (route: Route) => void;
}

interface Drawn {
  routes: Route[];
  /** A slide that leaves is drawn until it is out of view. */
  gone?: Route;
  /** The index where the slides last came to rest, unless a finger has moved them since. */
  rest?: number;
}

/** The slide at `index` is in view. As the index changes, the others slide in and out. */
export function Slides({ state, scene, fromLeft, yields, lazy, swipe, onSwipe }: Props) {
  const { index, routes } = state;
  const [position] = useState(() => new Animated.Value(index));
  const [drawn, setDrawn] = useState<Drawn>({ routes, rest: index });
  if (drawn.routes !== routes) {
    const top = drawn.routes.at(-1);
    // One from beneath leaves unseen.
    const isClosed = routes.length < drawn.routes.length && top?.key !== routes.at(-1)?.key;
    setDrawn({ ...drawn, routes, gone: isClosed ? top : drawn.gone });
  }

  function slide() {
    const motion = Animated.timing(position, {
      toValue: index,
      duration: moving(330),
      easing: Easing.out(Easing.poly(4)),
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start(({ finished }) => {
      if (finished) setDrawn((now) => ({ routes: now.routes, rest: index }));
    });
    return () => motion.stop();
  }
  useEffect(slide, [position, index]);

  const top = useRef<View>(null);
  const lastRest = useRef(index);
  useEffect(() => {
    if (drawn.rest === undefined || drawn.rest === lastRest.current) return;
    lastRest.current = drawn.rest;
    // Who changes between tabs stays on them.
    if (!yields) readFrom(top.current);
  }, [drawn.rest, yields]);

  const pan = Gesture.Pan()
    .enabled(swipe.enabled)
    .hitSlop(swipe.hitSlop)
    .activeOffsetX(swipe.activeOffsetX)
    .failOffsetY([-10, 10])
    .onStart(() => setDrawn({ routes }))
    .onUpdate(({ translationX }) => {
      const place = index - translationX / width;
      position.setValue(Math.min(Math.max(0, place), routes.length - 1));
    })
    .onEnd(({ translationX, velocityX }, isWhole) => {
      dropClick();
      const next = index - Math.sign(Math.round((translationX + velocityX / 5) / width));
      const shown = routes[next];
      if (isWhole && next !== index && shown) onSwipe(shown);
      else slide();
    });

  const { gone, rest = 'moved' } = drawn;
  const slides = gone ? [...routes, gone] : routes;
  const isSliding = rest !== 'moved' && rest !== index;
  return (
    <GestureDetector gesture={pan}>
      <View style={[fill, isSliding && styles.untouchable]}>
        <ScreenContainer style={fill}>
          {slides.map((route, i) => {
            const inView =
              rest === 'moved' ? Math.abs(i - index) < 2 : i === rest || route === gone;
            const side = rest !== 'moved' && fromLeft?.(route, slides[i - 1]) ? -width : width;
            const x = position.interpolate({
              inputRange: [i - 1, i, i + 1],
              outputRange: [side, 0, yields ? -width : 0],
              extrapolate: 'clamp',
            });
            return (
              <Slide
                key={route.key}
                ref={i === index ? top : undefined}
                activity={i === index ? 2 : inView ? 1 : 0}
                x={x}
                lazy={lazy}
              >
                {scene(route, i)}
              </Slide>
            );
          })}
        </ScreenContainer>
      </View>
    </GestureDetector>
  );
}

interface SlideProps {
  ref?: Ref<View>;
  /** 2: on top, 1: in view while something moves, 0: out of view. */
  activity: 0 | 1 | 2;
  x?: Animated.AnimatedInterpolation<number>;
  /** Drawn only once it is in view. */
  lazy?: boolean;
  children: ReactNode;
}

/** Out of view, a slide keeps its state but is closed to touch, keyboard and screen readers. */
export function Slide({ ref, activity, x, lazy, children }: SlideProps) {
  const [isDrawn, setDrawn] = useState(!lazy);
  if (!isDrawn && (activity > 0 || !lazy)) setDrawn(true);
  return (
    <Screen enabled activityState={activity} style={StyleSheet.absoluteFill}>
      <Animated.View ref={ref} style={[styles.slide, x && { transform: [{ translateX: x }] }]}>
        {isDrawn && children}
      </Animated.View>
    </Screen>
  );
}

const { screenWidth: width } = Metrics;
export const fill = { flex: 1, overflow: 'hidden' } as const;
const styles = StyleSheet.create({
  slide: {
    flex: 1,
    backgroundColor: Colors.white,
    boxShadow: '0 0 10px rgba(0, 0, 0, 0.2)',
  },
  untouchable: { pointerEvents: 'none' },
});
