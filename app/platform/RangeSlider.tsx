import Slider from '@react-native-community/slider';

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

/** Chooses a whole number. */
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
}: RangeSliderProps) => (
  <Slider
    value={value}
    minimumValue={minimum}
    maximumValue={maximum}
    step={1}
    tapToSeek
    minimumTrackTintColor={color}
    maximumTrackTintColor={restColor}
    thumbTintColor={color}
    accessibilityLabel={label}
    aria-valuetext={valueText}
    onValueChange={onChange}
    onSlidingComplete={onRelease}
    style={{ height: 44 }}
  />
);
