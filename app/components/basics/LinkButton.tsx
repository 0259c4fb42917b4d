import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { Names } from '../../theme/names';
import type { TextName } from '../../theme/textNames';
import { SText } from './SText';
import { Touchable } from './Touchable';

type Props<S extends string> = Omit<ComponentProps<typeof Touchable>, 'style' | 'children'> & {
  text: string;
  cls?: Names<S, TextName>;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
};

/** A text to press, for what is done less often than the main button. */
export function LinkButton<const S extends string>({ text, cls, style, ...props }: Props<S>) {
  return (
    <Touchable {...props} style={styles.target}>
      <SText<S> cls={cls} style={style}>
        {text}
      </SText>
    </Touchable>
  );
}

/** Larger than the text, without taking more room. */
const styles = StyleSheet.create({ target: { marginVertical: -13, paddingVertical: 13 } });
