import { useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Live } from './Live';
import { SText } from './SText';
import { Touchable } from './Touchable';
import { useVisibility } from './useVisibility';

type Props = {
  visible: boolean;
  leftText: string;
  /** The caption of an action. */
  rightText?: string;
  onPressRight?: () => void;
  /** For one that may stay long: at the foot of the screen, it covers nothing. */
  makesRoom?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
};

/** A message that slides in at the bottom when `visible` turns true; not when it is so at first. */
export function Toast({
  visible,
  leftText,
  rightText,
  onPressRight,
  makesRoom = false,
  containerStyle,
  leftTextStyle,
}: Props) {
  const [isStale, setStale] = useState(visible);
  if (isStale && !visible) setStale(false);
  const isShown = visible && !isStale;
  const { visibility, isDrawn } = useVisibility(isShown, 400);
  const slide = visibility.interpolate({
    inputRange: [0, 1],
    outputRange: [-Metrics.screenWidth, 0],
  });
  const bar = (
    <Animated.View
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[styles.bar, { opacity: visibility, transform: [{ translateX: slide }] }]}
    >
      <Live news={isShown && leftText}>
        {isDrawn && (
          <View style={[styles.row, makesRoom && styles.foot, containerStyle]}>
            <SText style={[styles.message, leftTextStyle]}>{leftText}</SText>
            {rightText && (
              <Touchable onPress={onPressRight} style={styles.action}>
                <SText cls="bold" style={styles.caption}>
                  {rightText}
                </SText>
              </Touchable>
            )}
          </View>
        )}
      </Live>
    </Animated.View>
  );
  return makesRoom ? <View style={isShown && styles.foot}>{bar}</View> : bar;
}

const { notchPadding } = Metrics;
const text = { color: Colors.white, fontSize: 15 };
const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0, backgroundColor: Colors.red },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
  foot: { height: 40 + notchPadding, paddingBottom: notchPadding },
  message: { ...text, flex: 1, marginRight: 40 },
  action: { alignSelf: 'stretch', justifyContent: 'center', minWidth: 44 },
  caption: text,
});
