import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { IconName } from '../../assets/glyphs';
import { trans } from '../../core/texts/trans';
import { BasicStyles } from '../../theme/basicStyles';
import { thinLine } from '../../theme/boxNames';
import { Colors } from '../../theme/colors';
import { inputStyles } from '../../theme/inputNames';
import { Box } from '../basics/Box';
import { Icon } from '../basics/Icon';
import { Spacer } from '../basics/Spacer';
import { Touchable } from '../basics/Touchable';
import { TextField } from './TextField';

type Props = Omit<ComponentProps<typeof TextField>, 'onSubmitEditing'> & {
  /** Says what is looked for, in the empty field. */
  label: string;
  icon?: IconName;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onSubmit?: () => void;
  onPressIcon?: () => void;
  /** For a red ground. */
  white?: boolean;
};

/** The field of searches, with a button at its end. */
export function InputBar({
  label,
  icon,
  white = false,
  iconSize = white ? 17 : 27,
  iconStyle,
  containerStyle,
  style,
  onSubmit,
  onPressIcon,
  ...props
}: Props) {
  const tint = white ? Colors.white : Colors.red;
  return (
    <Box
      types="row ml-spacing mr-spacing mt10 mb10 pl-spacing pr-spacing"
      style={[white ? styles.outline : styles.bar, containerStyle]}
    >
      <TextField
        aria-label={label}
        placeholder={label}
        placeholderTextColor={white ? Colors.white : Colors.darkgray}
        selectionColor={tint}
        autoCorrect={false}
        returnKeyType="search"
        {...props}
        onSubmitEditing={onSubmit}
        style={[inputStyles(white ? 'small text-white' : 'small').input, styles.field, style]}
      />
      <Spacer widthSpacing={1} />
      {icon && (
        <Touchable
          aria-label={
            onPressIcon && trans(icon === 'delete' ? 'search.clean' : 'search.placeholder')
          }
          onPress={onPressIcon}
          style={styles.button}
          {...keepsFocus}
        >
          <Icon name={icon} size={iconSize} color={tint} style={iconStyle} />
        </Touchable>
      )}
    </Box>
  );
}

/** In a browser a press takes the focus out of the field; on phones it stays there. */
const keepsFocus: object = { onMouseDown: (press: Event) => press.preventDefault() };

const styles = StyleSheet.create({
  bar: {
    ...BasicStyles.shadow.default,
    backgroundColor: Colors.white,
    borderWidth: thinLine,
    borderColor: Colors.darkiergray,
    borderRadius: 25,
  },
  outline: { borderWidth: thinLine, borderColor: Colors.gray, borderRadius: 5 },
  field: { flex: 1, height: 45 },
  button: {
    width: 45,
    height: 45,
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
