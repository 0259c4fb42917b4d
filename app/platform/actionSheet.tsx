import { ActionSheetProvider, useActionSheet as useService } from '@expo/react-native-action-sheet';
import type { textFonts } from '../assets/fonts';
import { whileSheet } from './escape';

export interface SheetOption {
  text: string;
  onPress: () => void;
  isDestructive?: boolean;
}

/** Stands around the whole application. */
export { ActionSheetProvider };

const text = { fontFamily: 'HKGrotesk-Regular' satisfies keyof typeof textFonts };
/** Where the system has no such sheet of its own. */
const looks = {
  textStyle: text,
  titleTextStyle: text,
  containerStyle: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
};

/** Gives the function that offers options from the foot of the screen, with a way out below them. */
export function useActionSheet() {
  const { showActionSheetWithOptions } = useService();
  return (options: SheetOption[], cancel: string, title?: string) => {
    const end = whileSheet();
    showActionSheetWithOptions(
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
