import { copy } from './clipboard';
import { confirm } from './confirm';
import type { share as phone } from './share';

/** Where the browser has no share sheet, the message goes to the clipboard. */
export const share: typeof phone = async (title, message) => {
  if (navigator.share) {
    return navigator.share({ title, text: message }).then(
      () => true,
      () => false,
    );
  }
  const isShared = await confirm(title, message, 'Copiar');
  if (isShared) await copy(message);
  return isShared;
};
