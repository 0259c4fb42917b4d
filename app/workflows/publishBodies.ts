import { config } from '../core/config';
import type { Address, ItemLocation, Photo } from '../core/records';
import { deedsId } from '../state/categories';
import type { PublishDraft } from '../state/publish';

/** A chosen place, or where the edited item is. The back-end tells the member if it lacks one. */
function placeOf(address: PublishDraft['address']) {
  const place: Partial<Address & ItemLocation> = address ?? {};
  return {
    location_name: place.name ?? place.address,
    location_lat: place.lat ?? place.latitude,
    location_lng: place.lng ?? place.longitude,
  };
}

function itemBody(draft: PublishDraft) {
  const { category, description, urgent, shipping, visibleForFriends } = draft;
  const isFree = draft.price === '0';
  return {
    category_id: category,
    description,
    price: isFree ? (false as const) : draft.price,
    priceReason: isFree ? (false as const) : draft.priceReason,
    ...placeOf(draft.address),
    urgent,
    shipping,
    private: draft.private,
    visibleForFriends,
    visibleForGroups: draft.visibleForGroups.map(({ id }) => ({ id })),
  };
}

function photosOf({ category, images }: PublishDraft): Photo[] {
  if (images.length || category !== deedsId) return images;
  const picture = { url: config.actionsCategoryPicture, width: 300, height: 150 };
  return [{ image: picture, thumbnail: picture }];
}

const giftBody = (draft: PublishDraft) => ({
  ...itemBody(draft),
  name: draft.title,
  condition: draft.condition,
  state: draft.state,
  photos: photosOf(draft),
  multiple: draft.multiple,
  visibleOnlyForOffers: draft.visibleOnlyForOffers,
});
const wishBody = (draft: PublishDraft) => ({
  ...itemBody(draft),
  title: draft.title,
  photo: draft.images[0],
});

/** What publishing and editing send of a draft. */
export const publishBodies = {
  newGift: (draft: PublishDraft) => ({ ...giftBody(draft), share: draft.share }),
  newWish: (draft: PublishDraft) => ({ ...wishBody(draft), share: draft.share }),
  editedGift: (draft: PublishDraft) => ({ ...giftBody(draft), id: draft.id }),
  editedWish: (draft: PublishDraft) => ({
    ...wishBody(draft),
    id: draft.id,
    state: draft.state,
    notifyMatches: draft.notifyMatches,
  }),
};
