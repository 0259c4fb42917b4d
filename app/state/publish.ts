import { defineSlice } from '../core/kit/slice';
import type { Ref } from '../core/navigator/params';
import type {
  Address,
  ConditionId,
  Id,
  ItemLocation,
  NamedRef,
  Photo,
  PhotoVariant,
  PickedPicture,
  Product,
  ProductSummary,
  ShareTo,
  Wish,
} from '../core/records';
import { switches } from './shared/tableLines';

/** The gift or wish that a member is writing. */
export interface PublishDraft {
  /** Tells this draft from those before it, whose answers may still be on their way. */
  draftId: number;
  /** Of the item being edited, and of one just published. */
  id: Id | null;
  /** What a new one is written for, if not for all: a group, or the wish that it answers. */
  purpose: string | null;
  title: string;
  description: string;
  /** Euros as typed; "0" is no price. */
  price: string;
  priceReason: string | null;
  category: Id | null;
  condition: ConditionId | null;
  /** A chosen place, or where the edited item is. */
  address: Partial<Address> | ItemLocation | null;
  images: Photo[];
  urgent: boolean;
  multiple: boolean;
  shipping: boolean;
  private: boolean;
  notifyMatches: boolean;
  visibleForFriends: boolean;
  visibleForGroups: NamedRef[];
  visibleOnlyForOffers: boolean;
  share?: ShareTo;
  state?: string;
  isSending: boolean;
  isUploading: boolean;
  /** What was published or edited last, or the gift chosen to answer a wish. */
  published: Product | Wish | ProductSummary | null;
  /** The first picture as it is on the phone, until the uploaded one is there. */
  publishedThumbnail: { image: { url: string } }[] | null;
  hasPublished: boolean;
}

const initialState: PublishDraft = {
  draftId: 1,
  id: null,
  purpose: null,
  title: '',
  description: '',
  price: '0',
  priceReason: null,
  category: null,
  condition: null,
  address: null,
  images: [],
  urgent: false,
  multiple: false,
  shipping: true,
  private: false,
  notifyMatches: true,
  visibleForFriends: false,
  visibleForGroups: [],
  visibleOnlyForOffers: false,
  isSending: false,
  isUploading: false,
  published: null,
  publishedThumbnail: null,
  hasPublished: false,
};

const next = ({ draftId }: PublishDraft, kept?: Partial<PublishDraft>): PublishDraft => ({
  ...initialState,
  ...kept,
  draftId: draftId + 1,
});

const addressOf = (photo: Photo | PhotoVariant) => ('image' in photo ? photo.image : photo).url;

const slice = defineSlice('PUBLISH_', initialState, (kit) => {
  const { on, patch, command, asking } = kit;
  return {
    /** Begins a draft with what is known already, or goes on with one that another has replaced. */
    start: on(
      (data: Partial<PublishDraft>) => ({ data }),
      (state, { data }) => next(state, { ...data, isSending: false, isUploading: false }),
    ),
    update: on(
      (data: Partial<PublishDraft>) => ({ data }),
      (state, { data }) => ({ ...state, ...data }),
    ),
    setImage: on(
      (image: Photo) => ({ image }),
      (state, { image }) => ({ ...state, images: [...state.images, image] }),
    ),
    updateImage: on(
      (oldImage: Photo, image: Photo) => ({ oldImage, image }),
      (state, { oldImage, image }) => ({
        ...state,
        images: state.images.map((held) =>
          addressOf(held) === addressOf(oldImage) ? image : held,
        ),
      }),
    ),
    setPublished: on(
      (product: NonNullable<PublishDraft['published']>) => ({ product }),
      (state, { product }) => ({
        ...state,
        published: product,
        id: product.id,
        hasPublished: true,
      }),
    ),
    setPublishedThumbnail: on(
      (image: PickedPicture) => ({ image }),
      (state, { image }) => ({
        ...state,
        publishedThumbnail: [{ image: { url: `data:image/png;base64, ${image.data}` } }],
      }),
    ),
    ...switches(kit, 'Sending', 'Uploading'),

    uploadImage: asking<Photo>()((image: PickedPicture, oldImage?: Photo | null) => ({
      image,
      oldImage,
    })),
    // These give the id of what was published or changed.
    publishProduct: asking<Id>(),
    publishWish: asking<Id>(),
    /** A gift that answers a wish leads on to its offer. */
    updateProduct: asking<Id>()((goBack?: boolean, wish?: Ref) => ({ goBack, wish })),
    updateWish: asking<Id>(),
    shareProduct: command((productId: Id, to: ShareTo) => ({ productId, to })),
    shareWish: command((wishId: Id, to: ShareTo, notifyMatches?: boolean) => ({
      wishId,
      to,
      notifyMatches,
    })),

    // Nothing sends these yet: each form starts a draft of its own.
    clean: on((state) => {
      const { publishedThumbnail, hasPublished } = state;
      return next(state, { publishedThumbnail, hasPublished });
    }),
    cleanAll: on((state) => next(state)),
    cleanWithPublished: on((state) => next(state, { published: state.published })),
    ...patch({ cleanPublishedThumbnail: { publishedThumbnail: null } }),
  };
});
export const { types: PublishTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
