import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors } from '../../theme/colors';
import { Fonts } from '../../theme/fonts';
import { Live } from '../basics/Live';
import { SText } from '../basics/SText';
import { TextField } from './TextField';

type Props = Omit<ComponentProps<typeof TextField>, 'style'> & {
  helper?: string;
  /** Puts the line below at the right, where it counts the letters left. */
  innerHelper?: boolean;
  /** A text takes the place of the helper. */
  error?: boolean | string;
  textAreaWrapperStyle?: StyleProp<ViewStyle>;
  textAreaStyle?: StyleProp<TextStyle>;
};

/** The box for free texts. */
export function TextArea({
  helper,
  innerHelper = false,
  error = false,
  textAreaWrapperStyle,
  textAreaStyle,
  ...props
}: Props) {
  const message = typeof error === 'string' ? error : '';
  return (
    <View style={[styles.wrapper, textAreaWrapperStyle]}>
      <View style={styles.box}>
        <TextField
          aria-label={props.placeholder}
          placeholderTextColor={Colors.darkgray}
          numberOfLines={5}
          multiline
          {...props}
          style={[styles.text, textAreaStyle]}
        />
      </View>
      <Live news={message}>
        {(message || helper) && (
          <SText
            cls={`text mb0 size12 mt5 ${innerHelper ? 'right' : 'left'} ${message ? 'error' : ''}`}
          >
            {message || helper}
          </SText>
        )}
      </Live>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { marginVertical: 15 },
  box: {
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.gray,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  text: {
    height: 100,
    padding: 0,
    fontFamily: Fonts.type.light,
    fontSize: 16,
    color: Colors.black,
    textAlignVertical: 'top',
  },
});
