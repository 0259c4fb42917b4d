import { formatPrice } from '../../core/format';
import { type Id, type Product, sameId, type Wish } from '../../core/records';
import { type TextKey, trans } from '../../core/texts/trans';
import { deedsId } from '../../state/categories';
import type { PublishDraft } from '../../state/publish';
import type { Visibility } from './visibility';

export const isDeed = ({ category }: Pick<PublishDraft, 'category'>) => sameId(category, deedsId);

/** What a choice of category leads to. */
export const ofCategory = (category: Id, isWish: boolean): Partial<PublishDraft> => ({
  category,
  ...(!isWish && isDeed({ category }) && { condition: 'NEW' }),
});

const noPrice = '0';
const priceOf = (price: number) => (price ? formatPrice(price).slice(0, -1) : noPrice);

/** An item as its owner goes on writing it. */
export function draftOf(item: Product | Wish): Partial<PublishDraft> & Visibility {
  const { id, description, category, condition, location: address, priceReason } = item;
  const { urgent, shipping, visibleForFriends, visibleForGroups } = item;
  return {
    id,
    description,
    category: category.id,
    condition,
    address,
    price: priceOf(item.price),
    priceReason,
    urgent,
    shipping,
    private: item.private,
    visibleForFriends,
    visibleForGroups,
    ...('title' in item
      ? {
          title: item.title,
          images: item.photo,
          notifyMatches: item.notifyMatches,
          visibleOnlyForOffers: false,
        }
      : {
          title: item.name,
          images: item.photos,
          multiple: item.multiple,
          visibleOnlyForOffers: item.visibleOnlyForOffers,
        }),
  };
}

type Faults = [text: TextKey, isMissing: (draft: PublishDraft, isWish: boolean) => boolean][];
const faults: Faults = [
  [
    'publish.errorModal.imagesRequired',
    (draft, isWish) => !(isWish || isDeed(draft) || draft.images.length),
  ],
  ['publish.errorModal.titleRequired', ({ title }) => !title.trim()],
  ['publish.errorModal.descRequired', ({ description }) => !description],
  ['publish.errorModal.categoryRequired', ({ category }) => category === null],
  ['publish.errorModal.stateRequired', ({ condition }, isWish) => !(isWish || condition)],
];
/** Tells what a draft still lacks, a line for each. */
export const faultsOf = (draft: PublishDraft, isWish: boolean) =>
  faults.filter(([, isMissing]) => isMissing(draft, isWish)).map(([text]) => trans(text));

/** What a professional asks for the item, and why. */
export function priceIn({ price, priceReason }: PublishDraft) {
  const euros = Number(price.replace(',', '.'));
  return euros > 0 ? [priceReason, formatPrice(euros)].filter(Boolean).join(' ') : '';
}
export const placeIn = ({ address }: PublishDraft) => {
  const { name, address: text }: { name?: string; address?: string } = address ?? {};
  return name || text;
};
