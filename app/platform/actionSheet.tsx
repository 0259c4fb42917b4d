import { ActionSheetProvider, useActionSheet as useService } from '@expo/react-native-action-sheet';

export interface SheetOption {
  text: string;
  onPress: () => void;
  isDestructive?: boolean;
}

/** Stands around the whole application. */
export { ActionSheetProvider };

/** Gives the function that offers options from the foot of the screen, with a way out below them. */
export function useActionSheet() {
  const { showActionSheetWithOptions } = useService();
  return (options: SheetOption[], cancel: string, title?: string) =>
    showActionSheetWithOptions(
      {
        title,
        options: [...options.map(({ text }) => text), cancel],
        cancelButtonIndex: options.length,
        destructiveButtonIndex: options.flatMap(({ isDestructive }, at) =>
          isDestructive ? at : [],
        ),
      },
      (chosen = options.length) => options[chosen]?.onPress(),
    );
}
