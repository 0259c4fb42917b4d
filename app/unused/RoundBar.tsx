import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Box } from '../components/basics/Box';
import { arcsOf, type Share } from './ringArcs';

interface Props {
  radio: number;
  /** Of the line. */
  width: number;
  data: Share[];
  /** Stands in the middle. */
  children?: ReactNode;
}

/** A ring that shows how a whole is made up. */
export function RoundBar({ radio, width, data, children }: Props) {
  const side = 2 * radio + width;
  const middle = side / 2;
  const around = 2 * Math.PI * radio;
  return (
    <Box types="center-all" style={{ width: side, height: side }}>
      <Svg width={side} height={side} style={StyleSheet.absoluteFill}>
        {arcsOf(data).map(({ color, start, length }) => (
          <Circle
            key={start}
            cx={middle}
            cy={middle}
            r={radio}
            fill="none"
            stroke={color}
            strokeWidth={width}
            strokeLinecap="round"
            strokeDasharray={length < 1 ? [around * length, around] : undefined}
            transform={`rotate(${start} ${middle} ${middle})`}
          />
        ))}
      </Svg>
      {children}
    </Box>
  );
}
