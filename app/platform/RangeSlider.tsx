import Slider from '@react-native-community/slider';
import { type AccessibilityActionEvent, View } from 'react-native';

export interface RangeSliderProps {
  /** Where the thumb stands when nobody moves it. */
  value: number;
  minimum: number;
  maximum: number;
  /** Of the track up to the thumb, and of the thumb. */
  color: string;
  /** Of the rest of the track. */
  restColor: string;
  label: string;
  /** The value in words, for screen readers. */
  valueText: string;
  /** Each step while the thumb moves. */
  onChange: (value: number) => void;
  onRelease: (value: number) => void;
}

const steps = [{ name: 'increment' }, { name: 'decrement' }];

/**
 * Chooses a whole number. The slider itself tells screen readers a percentage and, of what they
 * change, never the end: they have the frame around it.
 */
export const RangeSlider = ({
  value,
  minimum,
  maximum,
  color,
  restColor,
  label,
  valueText,
  onChange,
  onRelease,
}: RangeSliderProps) => {
  function move({ nativeEvent: { actionName } }: AccessibilityActionEvent) {
    const step = Math.ceil((maximum - minimum) / 20);
    const next = value + (actionName === 'increment' ? step : -step);
    onRelease(Math.max(minimum, Math.min(next, maximum)));
  }
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuetext={valueText}
      accessibilityActions={steps}
      onAccessibilityAction={move}
    >
      <Slider
        value={value}
        minimumValue={minimum}
        maximumValue={maximum}
        step={1}
        tapToSeek
        minimumTrackTintColor={color}
        maximumTrackTintColor={restColor}
        thumbTintColor={color}
        importantForAccessibility="no-hide-descendants"
        onValueChange={onChange}
        onSlidingComplete={onRelease}
        style={{ height: 44 }}
      />
    </View>
  );
};
