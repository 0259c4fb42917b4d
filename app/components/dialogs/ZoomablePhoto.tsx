import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Metrics } from '../../theme/metrics';

const { screenWidth: width } = Metrics;
const closest = 4;
const atRest = { scale: 1, x: 0, y: 0 };
type Place = typeof atRest;

const within = (value: number, limit: number) => Math.max(-limit, Math.min(value, limit));

/** The photo can't be pushed out of view. */
function fit({ scale, x, y }: Place, height: number): Place {
  const size = Math.max(1, Math.min(scale, closest));
  const room = (size - 1) / 2;
  return { scale: size, x: within(x, room * width), y: within(y, room * height) };
}

interface Props {
  url: string;
  height: number;
  isZoomable: boolean;
  /** Hears whether the photo is larger than the screen. */
  onZoom: (isZoomed: boolean) => void;
}

/** Two fingers or a double tap enlarge the photo; then it can be moved. */
export function ZoomablePhoto({ url, height, isZoomable, onZoom }: Props) {
  const [values] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  const place = useRef(atRest);
  const [isZoomed, setZoomed] = useState(false);

  function show(next: Place) {
    place.current = fit(next, height);
    const isLarge = place.current.scale > 1;
    if (isLarge !== isZoomed) {
      setZoomed(isLarge);
      onZoom(isLarge);
    }
    return place.current;
  }
  function move(next: Place) {
    const { scale, x, y } = show(next);
    values.scale.setValue(scale);
    values.x.setValue(x);
    values.y.setValue(y);
  }
  function glide(next: Place) {
    const target = show(next);
    const glides = (['scale', 'x', 'y'] as const).map((name) =>
      Animated.timing(values[name], {
        toValue: target[name],
        duration: 200,
        useNativeDriver: false,
      }),
    );
    Animated.parallel(glides).start();
  }

  const pinch = Gesture.Pinch()
    .enabled(isZoomable)
    .onChange(({ scaleChange }) => {
      const { scale, x, y } = place.current;
      move({ scale: scale * scaleChange, x: x * scaleChange, y: y * scaleChange });
    });
  const pan = Gesture.Pan()
    .enabled(isZoomed)
    .onChange(({ changeX, changeY }) => {
      const { scale, x, y } = place.current;
      move({ scale, x: x + changeX, y: y + changeY });
    });
  const doubleTap = Gesture.Tap()
    .enabled(isZoomable)
    .numberOfTaps(2)
    .onStart(({ x, y }) => {
      const scale = 2.5;
      // What was tapped stays under the finger.
      const shift = { x: (width / 2 - x) * (scale - 1), y: (height / 2 - y) * (scale - 1) };
      glide(isZoomed ? atRest : { scale, ...shift });
    });
  const gestures = Gesture.Simultaneous(pinch, pan, doubleTap);
  return (
    <GestureDetector gesture={gestures} touchAction={isZoomed ? 'none' : 'pan-x'}>
      <View style={[styles.frame, { height }]}>
        <Animated.Image
          source={{ uri: url }}
          resizeMode="contain"
          style={[
            styles.photo,
            {
              transform: [
                { translateX: values.x },
                { translateY: values.y },
                { scale: values.scale },
              ],
            },
          ]}
        />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { width, overflow: 'hidden' },
  photo: { width: '100%', height: '100%' },
});
