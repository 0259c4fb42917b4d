import type { Product } from '../../core/records';
import { useNavigation } from '../../navigation/screen';

/** Opens the chat with the member whose wish the gift was offered for. */
export function useOfferChat({ requests: [offer] = [] }: Pick<Product, 'requests'>) {
  const { push } = useNavigation();
  return () => void (offer && push('Chat', { chatId: offer.chat.id }));
}
