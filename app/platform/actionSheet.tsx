import {
  type ActionSheetProviderRef,
  ActionSheetProvider as Service,
} from '@expo/react-native-action-sheet';
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { textFonts } from '../assets/fonts';
import { whileSheet } from './escape';
import { inert } from './inert';

export interface SheetOption {
  text: string;
  onPress: () => void;
  isDestructive?: boolean;
}

type Show = ActionSheetProviderRef['showActionSheetWithOptions'];
const ShowContext = createContext<Show>(() => undefined);

/**
 * Stands around the whole application, and draws the sheets over it. The service itself surrounds
 * nothing: Android would take that off the screen for a moment as each sheet comes and goes.
 */
export function ActionSheetProvider({ children }: { children: ReactNode }) {
  const service = useRef<ActionSheetProviderRef>(null);
  const [isOpen, setOpen] = useState(false);
  const show: Show = (options, onSelect) => {
    // An iPhone's own sheet sees to what it covers.
    setOpen(Platform.OS !== 'ios');
    service.current?.showActionSheetWithOptions(options, (chosen) => {
      setOpen(false);
      onSelect(chosen);
    });
  };
  return (
    <View style={styles.fill}>
      <View {...inert(isOpen)} style={styles.fill}>
        <ShowContext value={show}>{children}</ShowContext>
      </View>
      <View
        collapsable={false}
        pointerEvents={isOpen ? 'auto' : 'none'}
        style={StyleSheet.absoluteFill}
      >
        <Service ref={service} useNativeDriver={Platform.OS !== 'web'}>
          <View />
        </Service>
      </View>
    </View>
  );
}
const styles = StyleSheet.create({ fill: { flex: 1 } });

const text = { fontFamily: 'HKGrotesk-Regular' satisfies keyof typeof textFonts };
/** Where the system has no such sheet of its own. */
const looks = {
  textStyle: text,
  titleTextStyle: text,
  containerStyle: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
};

/** Gives the function that offers options from the foot of the screen, with a way out below them. */
export function useActionSheet() {
  const show = useContext(ShowContext);
  return (options: SheetOption[], cancel: string, title?: string) => {
    const end = whileSheet();
    show(
      {
        ...looks,
        title,
        options: [...options.map(({ text }) => text), cancel],
        cancelButtonIndex: options.length,
        destructiveButtonIndex: options.flatMap(({ isDestructive }, at) =>
          isDestructive ? at : [],
        ),
      },
      (chosen = options.length) => {
        end();
        options[chosen]?.onPress();
      },
    );
  };
}
