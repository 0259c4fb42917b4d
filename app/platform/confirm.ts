import { Alert } from 'react-native';

/** Asks in a window of the system; true when the member agrees. */
export const confirm = (title: string, text: string, ok: string, cancel = 'Cancelar') =>
  new Promise<boolean>((answer) =>
    Alert.alert(
      title,
      text,
      [
        { text: cancel, style: 'cancel', onPress: () => answer(false) },
        { text: ok, onPress: () => answer(true) },
      ],
      { cancelable: true, onDismiss: () => answer(false) },
    ),
  );
