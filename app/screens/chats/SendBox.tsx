import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, type TextInput } from 'react-native';
import { Box } from '../../components/basics/Box';
import { Icon } from '../../components/basics/Icon';
import { Touchable } from '../../components/basics/Touchable';
import { TextField } from '../../components/forms/TextField';
import { trans } from '../../core/texts/trans';
import { useKeyboard } from '../../platform/useKeyboard';
import { Colors } from '../../theme/colors';
import { Fonts } from '../../theme/fonts';
import { Metrics } from '../../theme/metrics';

type Props = {
  message: string;
  onChange: (message: string) => void;
  /** Is given the text without the blanks around it. */
  pushMessage: (text: string) => void;
  isSending: boolean;
  scrollToEnd: () => void;
};

/** Where a message is written. It grows with the text, up to a few lines. */
export function SendBox({ message, onChange, pushMessage, isSending, scrollToEnd }: Props) {
  const input = useRef<TextInput>(null);
  const isTyping = useKeyboard() > 0;
  const text = message.trim();
  function submit() {
    if (!text) return;
    pushMessage(text);
    // A browser takes the focus to the button.
    input.current?.focus();
  }
  return (
    <Box
      types="row align-bottom white hr-t padded-horizontal"
      style={[styles.bar, !isTyping && styles.aboveEdge]}
    >
      <TextField
        ref={input}
        multiline
        autoCorrect
        value={message}
        onChangeText={onChange}
        onFocus={scrollToEnd}
        onBlur={scrollToEnd}
        aria-label={trans('chat.messagePlaceholder')}
        placeholder={trans('chat.messagePlaceholder')}
        placeholderTextColor={Colors.darkgray}
        style={styles.input}
      />
      {isSending ? (
        <ActivityIndicator
          aria-label={trans('chat.sending')}
          color={Colors.red}
          style={styles.place}
        />
      ) : (
        <Touchable aria-label={trans('send')} onPress={submit} style={styles.place}>
          <Box types="center-all circle red" style={styles.button}>
            <Icon name="send" size={16} color={Colors.white} />
          </Box>
        </Touchable>
      )}
    </Box>
  );
}

const { horizontal, vertical } = Metrics.scale;
const least = vertical(48);
/** A browser's field doesn't grow by itself. */
const web = { fieldSizing: 'content' };
const styles = StyleSheet.create({
  bar: { gap: 5, paddingVertical: 6 },
  aboveEdge: { paddingBottom: 6 + Metrics.notchPadding },
  input: {
    flex: 1,
    minHeight: least,
    maxHeight: vertical(120),
    paddingVertical: (least - horizontal(20)) / 2,
    paddingHorizontal: 18,
    borderRadius: least / 2,
    backgroundColor: Colors.lightergray,
    fontFamily: Fonts.type.regular,
    fontSize: horizontal(16),
    lineHeight: horizontal(20),
    color: Colors.black,
    ...web,
  },
  place: { width: 44, height: least, alignItems: 'center', justifyContent: 'center' },
  button: { width: 32, height: 32 },
});
