import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { InputCheckBox } from '../forms/InputCheckBox';

type Props = {
  title: string;
  /** What was entered takes the place of the title. */
  text?: string;
  icon?: IconName;
  onPress?: () => void;
  /** Leaves out the sign that a press leads on. */
  hideActionMark?: boolean;
  checkbox?: boolean;
  checked?: boolean;
  /** What a press does where there is no `onPress`. */
  onPressCheckbox?: () => void;
  /** A button of its own at the end of the row. */
  rightIcon?: IconName;
  rightIconLabel?: string;
  onPressRightIcon?: () => void;
  disabled?: boolean;
  /** For a row among others on one card, such as `CardRows`. */
  noWrapperStyle?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row on a card of its own: a field to fill in on another page, or something to tick. */
export function ListItemV2({
  title,
  text,
  icon,
  onPress,
  hideActionMark = false,
  checkbox = false,
  checked = false,
  onPressCheckbox,
  rightIcon,
  rightIconLabel,
  onPressRightIcon,
  disabled = false,
  noWrapperStyle = false,
  style,
}: Props) {
  const press = onPress ?? (checkbox ? onPressCheckbox : undefined);
  const isEmpty = disabled || !(text || checkbox);
  const look = noWrapperStyle ? grouped(isEmpty) : alone(disabled);
  return (
    <View style={[styles.item, !noWrapperStyle && styles.card, style]}>
      <Touchable
        {...(checkbox && ({ role: 'checkbox', 'aria-checked': checked } as const))}
        aria-label={text ? `${title}: ${text}` : undefined}
        disabled={disabled}
        onPress={press}
        style={styles.row}
      >
        {icon && <Icon {...look.icon} name={icon} />}
        {checkbox && <InputCheckBox checked={checked} disabled={disabled} aria-hidden />}
        <SText
          cls={`grow ${look.text}`}
          // What is to be ticked has to be read whole.
          numberOfLines={checkbox ? undefined : look.lines}
        >
          {text || title}
        </SText>
        {onPress && !hideActionMark && <Icon {...look.mark} name="chevron-right" />}
      </Touchable>
      {rightIcon && (
        <Touchable aria-label={rightIconLabel} onPress={onPressRightIcon} style={styles.right}>
          <Icon {...look.right} name={rightIcon} />
        </Touchable>
      )}
    </View>
  );
}

const { red, darkgray, black } = Colors;
const alone = (isDisabled: boolean) =>
  ({
    icon: { size: 24, color: darkgray },
    text: isDisabled ? 'semibold darkgray' : 'semibold',
    lines: 1,
    mark: { size: 14, color: red },
    right: { size: 24, color: black },
  }) as const;
/** Shows at a glance what is still missing. */
const grouped = (isEmpty: boolean) =>
  ({
    icon: { size: 22, color: isEmpty ? darkgray : red },
    text: isEmpty ? 'secondary' : 'medium',
    lines: 2,
    mark: { size: 12, color: darkgray },
    right: { size: 22, color: darkgray },
  }) as const;

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center' },
  card: {
    margin: baseSpacing,
    marginTop: 0,
    borderRadius: 10,
    backgroundColor: Colors.white,
    ...BasicStyles.shadow.default,
  },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: baseSpacing,
  },
  right: { width: 60, height: 60, alignItems: 'center', justifyContent: 'center' },
});
