import { type ComponentProps, type ReactNode, useEffect, useId, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { Box } from '../components/basics/Box';
import type { Gradient } from '../theme/colors';
import { Metrics } from '../theme/metrics';

type Props = {
  /** The part that is filled, from 0 to 1. */
  value: number;
  /** The width of the ring, measured in the middle of its line. */
  size: number;
  strokeWidth: number;
  colors: Gradient;
  /** Of the empty track. */
  backgroundColor?: string;
  /** Before the ring starts to fill. */
  delay?: number;
  /** What stands in the middle. */
  children?: ReactNode;
};

type ArcProps = ComponentProps<typeof Circle> & { collapsable?: boolean };
/** Browsers complain of what is added to all that moves. */
const Arc = ({ collapsable: _, ...props }: ArcProps) => <Circle {...props} />;
const AnimatedArc = Animated.createAnimatedComponent(Arc);

/** A ring that fills itself once, when it is first drawn. */
export function CircularProgress({
  colors,
  backgroundColor,
  delay = 500,
  children,
  ...given
}: Props) {
  const [{ value, size, strokeWidth }] = useState(given);
  const [filled] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it fills once
  useEffect(() => {
    const filling = Animated.timing(filled, {
      // A whole ring would be drawn as none.
      toValue: Math.min(value, 0.999),
      delay,
      duration: 1000,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    });
    filling.start();
    return () => filling.stop();
  }, []);

  const gradient = useId();
  const across = Metrics.scale.horizontal(size);
  const length = Math.PI * size;
  const ring = { cx: size / 2, cy: size / 2, r: size / 2, strokeWidth, fill: 'none' };
  const whole = size + 2 * strokeWidth;
  return (
    <Box types="center-all" style={{ width: across, height: across }}>
      <Svg
        width={across}
        height={across}
        viewBox={`${-strokeWidth} ${-strokeWidth} ${whole} ${whole}`}
        style={styles.drawing}
      >
        {backgroundColor && <Circle {...ring} stroke={backgroundColor} />}
        {value > 0 && (
          <>
            <Defs>
              <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="1">
                <Stop offset={0} stopColor={colors[0]} />
                <Stop offset={1} stopColor={colors[1]} />
              </LinearGradient>
            </Defs>
            <AnimatedArc
              {...ring}
              stroke={`url(#${gradient})`}
              strokeLinecap="round"
              strokeDasharray={length}
              strokeDashoffset={Animated.multiply(Animated.subtract(1, filled), length)}
              // From the top.
              transform={`rotate(-90 ${size / 2} ${size / 2})`}
            />
          </>
        )}
      </Svg>
      {children}
    </Box>
  );
}

const styles = StyleSheet.create({ drawing: { position: 'absolute' } });
