import { type ReactElement, useState } from 'react';
import {
  type LayoutChangeEvent,
  StatusBar,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Box } from '../../components/basics/Box';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { SText } from '../../components/basics/SText';
import { usePressGuard } from '../../components/basics/usePressGuard';
import { config } from '../../core/config';
import { trans } from '../../core/texts/trans';
import { thinLine } from '../../theme/boxNames';
import { Colors, type Gradient } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

const white = [Colors.background, Colors.background] as const;
const facebook = [Colors.facebook, Colors.facebook] as const;
const schemes = {
  red: { types: 'horizontal', colors: Colors.redGradient, isDark: true },
  flatRed: { types: 'vertical', colors: Colors.flatRed, isDark: true },
  facebook: { types: 'horizontal', colors: facebook, isDark: true },
  white: { types: 'horizontal', colors: white, isDark: false },
} as const;
/** Reminds developers that what they do is seen by real members. */
const warning: Gradient | false = config.isDev &&
  !config.isServerDev && [Colors.black, Colors.black];

const { baseSpacing } = Metrics.grid;
const slotWidth = Metrics.scale.horizontal(14) + 2 * baseSpacing;

type Props = {
  navigationColor?: Exclude<keyof typeof schemes, 'white'>;
  withoutBorder?: boolean;
  title?: string;
  /** In the place of the title. */
  headerTitle?: ReactElement;
  /** In the place of the back button; null leaves the place empty. */
  headerLeft?: ReactElement | null;
  headerRight?: ReactElement;
  /** What the back button does; without it there is none. */
  goBack?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The header of a screen. */
export function NavigationBar({
  navigationColor,
  withoutBorder = false,
  title,
  headerTitle,
  headerLeft,
  headerRight,
  goBack,
  style,
}: Props) {
  const [leftWidth, measureLeft] = useSlotWidth();
  const [rightWidth, measureRight] = useSlotWidth();
  // A double tap goes back one step of a form, not out of it.
  const press = usePressGuard(goBack);
  const { types, colors, isDark } = schemes[navigationColor ?? 'white'];
  const tint = isDark || warning ? Colors.white : Colors.black;
  // A title stays in the middle of the bar whatever lies beside it.
  const centring = Boolean(title || headerTitle) && {
    paddingLeft: Math.max(0, rightWidth - leftWidth),
    paddingRight: Math.max(0, leftWidth - rightWidth),
  };
  const backButton = goBack && (
    <NavigationBarButton
      name="chevron-left"
      label={trans('back')}
      size={18}
      width={14}
      color={tint}
      onPress={press}
    />
  );
  return (
    <LinearGradient
      types={types}
      colors={warning || colors}
      style={[styles.bar, !isDark && !withoutBorder && styles.rule]}
    >
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} animated />
      <Box types="row align-stretch" style={[styles.row, style]}>
        <Box types="row align-stretch" style={styles.slot} onLayout={measureLeft}>
          {headerLeft === undefined ? backButton : headerLeft}
        </Box>
        <Box types="grow center-all" style={centring}>
          {headerTitle}
          {title && !headerTitle && (
            <SText role="heading" cls="topBarText" numberOfLines={1} style={{ color: tint }}>
              {title}
            </SText>
          )}
        </Box>
        <Box types="row align-stretch push-right" style={styles.slot} onLayout={measureRight}>
          {headerRight}
        </Box>
      </Box>
    </LinearGradient>
  );
}

function useSlotWidth() {
  const [width, setWidth] = useState(slotWidth);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return [width, measure] as const;
}

const styles = StyleSheet.create({
  bar: { paddingTop: Metrics.statusBarHeight },
  rule: { borderBottomWidth: thinLine, borderBottomColor: Colors.border },
  row: { height: Metrics.appBarHeight },
  slot: { minWidth: slotWidth },
});
