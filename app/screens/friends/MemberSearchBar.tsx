import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { InputBar } from '../../components/forms/InputBar';
import { trans } from '../../core/texts/trans';

export interface MemberSearch {
  text: string;
  /** The list holds what was found. */
  isShown: boolean;
  type: (text: string) => void;
  start: () => void;
  /** Goes back to the whole list. */
  end: () => void;
}

/** The bar that searches members. Its button searches, or empties it while something is typed. */
export function MemberSearchBar({ text, type, start, end }: MemberSearch) {
  const [isTyping, setTyping] = useState(false);
  const canClear = isTyping && text !== '';
  function clear() {
    Keyboard.dismiss();
    end();
  }
  return (
    <InputBar
      label={trans('friends.search')}
      icon={canClear ? 'delete' : 'magnifier'}
      iconSize={canClear ? 22 : 27}
      autoCapitalize="none"
      value={text}
      onFocus={() => setTyping(true)}
      // The field may lose the focus to the press on its own button.
      onBlur={() => setTimeout(setTyping, 200, false)}
      onChangeText={type}
      onSubmit={start}
      onPressIcon={canClear ? clear : start}
      containerStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { marginTop: 14, marginBottom: 0 } });
