import { Image } from 'react-native';
import Images from '../assets/images';
import { Box } from '../components/basics/Box';
import { SText } from '../components/basics/SText';
import { Colors } from '../theme/colors';
import { CircularProgress } from './CircularProgress';

const track = Colors.gray;

export const ImpactRing = ({ impact, total }: { impact: number; total: number }) => (
  <CircularProgress
    value={impact / total}
    size={130}
    strokeWidth={5}
    colors={Colors.redGradient}
    backgroundColor={track}
  >
    <Image source={Images.preLanding.impact} style={{ width: 30, height: 30 }} />
    <SText cls="size24 bold">{impact}</SText>
  </CircularProgress>
);

type Score = {
  score: number;
  caption: string;
  /** Each from 0 to 1. */
  impact: number;
  discount?: number;
  complexity: number;
};

/** Three rings about each other, or two without a discount. */
export function ScoreRing({ score, caption, impact, discount, complexity }: Score) {
  const hasThree = discount !== undefined;
  const rings = [
    { value: complexity, size: 110, colors: [Colors.green, Colors.blue] as const },
    ...(hasThree ? [{ value: discount, size: 130, colors: Colors.goldGradient }] : []),
    { value: impact, size: hasThree ? 150 : 132, colors: Colors.redGradient },
  ];
  let content = (
    <Box types="align-center">
      <SText cls="size24 bold" style={{ color: Colors.blue }}>
        {score}
      </SText>
      <SText cls="size12 light">{caption}</SText>
    </Box>
  );
  for (const ring of rings) {
    content = (
      <CircularProgress {...ring} strokeWidth={5.5} backgroundColor={track}>
        {content}
      </CircularProgress>
    );
  }
  return content;
}

export const DimensionRing = ({ value, color }: { value: number; color: string }) => (
  <CircularProgress
    value={value}
    size={60}
    strokeWidth={4}
    colors={[color, color]}
    backgroundColor={track}
  >
    <SText cls="size16 bold" style={{ color }}>
      {Math.round(100 * value)}
      <SText cls="size12" style={{ color }}>
        %
      </SText>
    </SText>
  </CircularProgress>
);
