import { photoOf } from '../../core/pictures';
import type { ProductRequest } from '../../core/records';
import { interactions } from '../../state/dialogs/interactions';

/** Tells the giver that the gift is promised, and leads to the chat. */
export function acceptedPage({ chat }: Pick<ProductRequest, 'chat'>) {
  const { id: chatId, starter, subject } = chat;
  const { name, requestCount, ...gift } = subject.product;
  return interactions.INTERACTION_REQUEST_ACCEPTED({
    icon: starter.avatar.image,
    subIcon: photoOf(gift)?.thumbnail.url,
    headerText: name,
    userName: starter.name,
    chatId,
    noPoints: false,
    moreThanOneRequests: requestCount > 1,
  });
}
