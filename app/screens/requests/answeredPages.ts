import { filled } from '../../core/dialogs/dialog';
import { faceOf, photoOf } from '../../core/pictures';
import type { Id, ProductRequest } from '../../core/records';
import { interactions } from '../../state/dialogs/interactions';

/** Tells the giver that the gift is promised, and leads to the chat. */
export function acceptedPage({ chat }: Pick<ProductRequest, 'chat'>) {
  const { id: chatId, starter, subject } = chat;
  const { name, requestCount, ...gift } = subject.product;
  const photo = photoOf(gift)?.thumbnail.url;
  return filled(
    interactions.INTERACTION_REQUEST_ACCEPTED(faceOf(starter), name, photo),
    () => import('./RequestAccepted'),
    { userName: starter.name, chatId, noPoints: false, moreThanOneRequests: requestCount > 1 },
  );
}

/** Offers to delete a gift that has been given, or a wish that has come true. */
export const rejectedPage = (
  item: { id: Id } & Parameters<typeof photoOf>[0],
  type: 'request' | 'offer',
) =>
  filled(
    interactions.INTERACTION_REJECTED(photoOf(item)?.thumbnail.url),
    () => import('./RequestRejected'),
    { id: item.id, type },
  );
