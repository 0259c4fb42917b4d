/*
 * Lays a film over a page and moves it between its place there and the whole screen. One animated
 * value from 0 to 1 drives position, size, turn and scrolling together, so they can't drift apart.
 * The parent owns whether the film is paused or full, and the buttons report back to it. The same
 * player stays mounted throughout, so the film goes on while it grows.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutRectangle, StyleSheet } from 'react-native';
import { useEscape } from '../../components/basics/useEscape';
import { moving } from '../../platform/motion';
import { VideoView } from '../../platform/VideoView';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { type Playing, VideoControls } from './VideoControls';

interface Props extends Playing {
  source: number | string;
  /** The place in the page that it floats over. */
  place: LayoutRectangle;
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
  isFullScreen: boolean;
  onFullScreen: (isFullScreen: boolean) => void;
}

/** A film over a page, which can turn and grow until it fills the screen, and goes on meanwhile. */
export function FloatingVideo({ source, place, scrolled, ...playing }: Props) {
  const { isPaused, onPause, isFullScreen, onFullScreen } = playing;
  const player = useRef<ComponentRef<typeof VideoView>>(null);
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const toValue = Number(isFullScreen);
    // The native driver can't animate left, top, width and height, so the animation has to run in
    // JavaScript.
    Animated.timing(growth, { toValue, duration: moving(250), useNativeDriver: false }).start();
  }, [growth, isFullScreen]);
  useEscape(isFullScreen, () => onFullScreen(false));

  // Gives the value in the page at growth 0 and the full one at 1. On a screen of 400 by 800 the
  // full box is 800 wide and 400 high, at left -200 and top 200. Turned by 90 degrees around its
  // middle, it covers the screen exactly.
  const between = <Value extends number | string>(inPage: Value, full: Value) =>
    growth.interpolate({ inputRange: [0, 1], outputRange: [inPage, full] as string[] });
  return (
    <Animated.View
      style={[
        styles.box,
        {
          left: between(place.x, (width - height) / 2),
          top: between(place.y, (height - width) / 2),
          width: between(place.width, height),
          height: between(place.height, width),
          transform: [
            { translateY: Animated.multiply(scrolled, between(-1, 0)) },
            { rotate: between('0deg', '90deg') },
          ],
        },
      ]}
    >
      <VideoView
        ref={player}
        source={source}
        isPaused={isPaused}
        fit={isFullScreen ? 'cover' : 'contain'}
        style={StyleSheet.absoluteFill}
      />
      <VideoControls
        {...playing}
        onRestart={() => {
          // A restart alone would leave a paused film standing, so the pause ends too.
          player.current?.restart();
          onPause(false);
        }}
        onFullScreen={(isFull) => {
          if (isFull) onPause(false);
          onFullScreen(isFull);
        }}
      />
    </Animated.View>
  );
}

/**
 * Read only when the component renders, by which time the module has set them.
 */
const { screenWidth: width, screenHeight: height } = Metrics;
const styles = StyleSheet.create({
  box: { position: 'absolute', backgroundColor: Colors.darkblack },
});
