/*
 * Lays out a row as icon, title and value, where the value is a switch, a field or plain text.
 * `ListItem` works out whether the row can be pressed and how much width the title gets, and
 * `Value` draws what was set. The row keeps no state: changes go out through the callbacks and
 * come back as props.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { Colors } from '../../theme/colors';
import { Fonts } from '../../theme/fonts';
import { Metrics } from '../../theme/metrics';
import { Icon } from '../basics/Icon';
import { SText } from '../basics/SText';
import { Touchable } from '../basics/Touchable';
import { Switch } from '../forms/Switch';
import { TextField } from '../forms/TextField';

export interface ListItemProps {
  icon?: IconName;
  title: string;
  subTitle?: string;
  /** What is set, at the end of the row. */
  text?: string;
  /** Invites to set it. */
  placeholder?: string;
  /** Shows all of the text, below the title. */
  multiline?: boolean;
  /** Without it the row only informs. */
  onPress?: () => void;
  /** Puts a switch at the end of the row. */
  switchData?: { value: boolean; onValueChange: (value: boolean) => void; disabled?: boolean };
  /** Puts a field there. */
  inputData?: {
    value: string;
    onValueChange: (text: string) => void;
    placeholder?: string;
    autoCapitalize?: 'none' | 'sentences' | 'words';
  };
}

/** A row of a menu, of settings or of a form. */
export function ListItem({ icon, title, subTitle, onPress, ...value }: ListItemProps) {
  const { text, placeholder, switchData, inputData, multiline } = value;
  // A switch or a field takes the touch itself, so beside one `onPress` is ignored and no chevron
  // is drawn.
  const isPressed = onPress && !switchData && !inputData;
  // True if the title may fill the row: the value stands below it, is a switch, or is missing. A
  // title with the text `Madrid` is not alone and is held to 60% of the width. A placeholder
  // counts only in a row that can be pressed.
  const isAlone = multiline || switchData || !(inputData || text || (isPressed && placeholder));
  return (
    <Touchable
      onPress={isPressed ? onPress : undefined}
      style={[styles.row, multiline && styles.tall]}
    >
      {icon && <Icon name={icon} size={24} color={Colors.darkgray} />}
      <View style={isAlone ? styles.alone : styles.title}>
        <SText numberOfLines={1}>{title}</SText>
        {subTitle && <SText cls="size14 accent">{subTitle}</SText>}
        {multiline && <Value {...value} />}
      </View>
      {!multiline && (
        <Value {...value} title={title} placeholder={isPressed && value.placeholder} />
      )}
      {isPressed && <Icon name="chevron-right" size={12} color={Colors.darkgray} />}
    </Touchable>
  );
}

/**
 * The title is handed over only where the value stands beside it, to name the switch or the field
 * for screen readers. The placeholder is `false` in a row that cannot be pressed.
 */
type ValueProps = Omit<ListItemProps, 'title' | 'placeholder'> & {
  title?: string;
  placeholder?: string | false;
};

/**
 * The first match wins: switch, then field, then text.
 */
function Value({ title, text, placeholder, multiline, switchData, inputData }: ValueProps) {
  if (switchData) return <Switch aria-label={title} {...switchData} />;
  if (inputData) {
    // Taken out because the field knows it as `onChangeText`; the rest of `inputData` passes
    // through unchanged.
    const { onValueChange, ...field } = inputData;
    return (
      <TextField
        aria-label={title}
        placeholderTextColor={Colors.darkgray}
        autoCorrect={false}
        {...field}
        onChangeText={onValueChange}
        style={styles.field}
      />
    );
  }
  // Empty text counts as not set, so the placeholder shows; with neither, nothing is drawn.
  const shown = text || placeholder;
  return shown ? (
    <SText
      cls={text ? 'secondary' : 'size14 lightItalic darkgray'}
      numberOfLines={multiline ? undefined : 1}
      style={!multiline && styles.text}
    >
      {shown}
    </SText>
  ) : null;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: Metrics.scale.horizontal(20) + 40,
    paddingHorizontal: Metrics.grid.baseSpacing,
  },
  tall: { paddingVertical: 15 },
  alone: { flex: 1 },
  // A long value gives way to it.
  title: { flexShrink: 0, maxWidth: '60%' },
  text: { flex: 1, textAlign: 'right' },
  field: {
    flex: 1,
    height: 44,
    fontFamily: Fonts.type.regular,
    fontSize: Fonts.size.size16,
    color: Colors.darkgray,
    textAlign: 'right',
  },
});
