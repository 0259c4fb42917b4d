import { analytics } from '../core/analytics/analytics';
import { back, navigate, reset } from '../core/navigator/navigator';
import type { Photo, Product, ShareTo } from '../core/records';
import type { ApiResponse } from '../core/rest/client';
import type { EventProperties } from '../platform/eventService';
import myProfile from '../state/myProfile';
import publish, { type PublishDraft } from '../state/publish';
import type { RootState } from '../state/root';
import { formOf } from '../state/writing';
import { changeMember } from './myProfile';
import { publishBodies } from './publishBodies';
import { gift, leaveGone, makeItem, tellRefusal, updateHeld, wish } from './shared/items';
import { insist, NOT_FOUND } from './shared/lostAnswers';
import { bind, busy, delivering, type Steps } from './shared/steps';

const { events, trackEvent } = analytics;

/** The gift as the pages after it show it: with the pictures that were sent. */
const withPhotos = (product: Product, photos: Photo[]): Product => ({
  ...product,
  photos,
  photo: photos[0]?.image?.url,
});

/** Passes on what the back-end has against the place; the forms check the rest themselves. */
function tellFaults(steps: Steps, answer: ApiResponse): false {
  const { ok, status, data } = answer;
  if (!ok && status === 422 && data?.location_name) {
    tellRefusal(steps, answer, [data.location_name].flat().join('\n'));
  }
  return false;
}

/** Whoever leaves starts the next draft, and a late answer must not land in that one. */
const isOpen = ({ getState }: Steps, { draftId }: PublishDraft) =>
  getState().publish.draftId === draftId;

/** What has just been published is not published again. */
const publishedId = ({ id, published }: PublishDraft) =>
  id !== null && published?.id === id ? id : undefined;

function trackPublished(
  kind: 'product' | 'wish',
  { share }: { share?: ShareTo },
  properties: EventProperties,
) {
  trackEvent(events.publish[kind].success, properties);
  if (share) trackEvent(events.publish[kind].share, properties);
}

/** Sends the draft as it is now. */
const sending = <Answer>(
  steps: Steps,
  kind: 'gift' | 'wish',
  work: (draft: PublishDraft) => Promise<Answer>,
) =>
  busy(steps, publish, 'Sending', () => {
    const draft = steps.getState().publish;
    const form = formOf(kind, draft.id ?? draft.purpose);
    return delivering(steps, { [form]: draft }, () => work(draft));
  });

const draftOf = ({ publish: { draftId } }: RootState) => draftId;

export const publishWorkers = bind(
  publish,
  {
    uploadImage: (steps, { image, oldImage }) =>
      busy(steps, publish, 'Uploading', async () => {
        const { api, dispatch, getState, wait } = steps;
        const draft = getState().publish;
        const picture = `data:${image.mime};base64,${image.data}`;
        const { ok, data } = await wait(api.products.uploadImage({ picture }));
        if (!ok || !data) return false;
        if (isOpen(steps, draft)) {
          dispatch(oldImage ? publish.updateImage(oldImage, data) : publish.setImage(data));
        }
        return data;
      }),

    publishProduct: (steps) =>
      sending(steps, 'gift', async (draft) => {
        const { api, dispatch, getState } = steps;
        const known = publishedId(draft);
        if (known) return known;
        const body = publishBodies.newGift(draft);
        const answer = await makeItem(steps, gift, body.name, body, api.products.publishProduct);
        if (!answer.ok || !answer.data?.name) return tellFaults(steps, answer);
        if (isOpen(steps, draft)) {
          dispatch(publish.setPublished(withPhotos(answer.data, body.photos)));
        }
        dispatch(myProfile.get());
        const { name } = getState().myProfile.profile ?? {};
        trackPublished('product', body, { name, product: answer.data.name });
        return answer.data.id;
      }),

    publishWish: (steps) =>
      sending(steps, 'wish', async (draft) => {
        const { api, dispatch, getState } = steps;
        const known = publishedId(draft);
        if (known) return known;
        const body = publishBodies.newWish(draft);
        const answer = await makeItem(steps, wish, body.title, body, api.wishes.publishWish);
        if (!answer.ok || !answer.data?.title) return tellFaults(steps, answer);
        if (isOpen(steps, draft)) dispatch(publish.setPublished(answer.data));
        changeMember(steps, ({ onboarding }) => ({
          onboarding: { ...onboarding, request_a_wish: true },
        }));
        dispatch(myProfile.get());
        const { name } = getState().myProfile.profile ?? {};
        trackPublished('wish', body, { name, wish: answer.data.title });
        return answer.data.id;
      }),

    updateProduct: (steps, { goBack, wish: answered }) =>
      sending(steps, 'gift', async (draft) => {
        const { api, dispatch, follow } = steps;
        const { id, ...body } = publishBodies.editedGift(draft);
        if (id === null) return false;
        const answer = await insist(steps, () => api.products.edit({ id, ...body }));
        if (answer.status === NOT_FOUND) return leaveGone(steps, gift, id);
        if (!answer.ok && answer.status === 400 && answer.data?.message) {
          return tellRefusal(steps, answer);
        }
        if (!answer.ok || !answer.data?.name || !answer.data.user?.name) {
          return tellFaults(steps, answer);
        }
        const { data } = answer;
        updateHeld(steps, gift, id, data);
        trackEvent(events.product.update, { name: data.user.name, product: data.name });
        if (!isOpen(steps, draft)) return id;
        const product = withPhotos(data, body.photos);
        dispatch(publish.setPublished(product));
        if (answered) {
          trackEvent(events.wishProcess.offerNewGift);
          follow(navigate('OfferProduct', { wish: answered, gift: product }));
          return id;
        }
        follow(goBack ? back() : reset(navigate('MainTab'), navigate('Product', { product })));
        return id;
      }),

    updateWish: (steps) =>
      sending(steps, 'wish', async (draft) => {
        const { api, follow } = steps;
        const { id, ...body } = publishBodies.editedWish(draft);
        if (id === null) return false;
        const answer = await insist(steps, () => api.wishes.edit({ id, ...body }));
        if (answer.status === NOT_FOUND) return leaveGone(steps, wish, id);
        if (!answer.ok || !answer.data?.title || !answer.data.user?.name) {
          return tellFaults(steps, answer);
        }
        const { data } = answer;
        updateHeld(steps, wish, id, data);
        trackEvent(events.wish.update, { name: data.user.name, wish: data.title });
        if (isOpen(steps, draft)) {
          follow(reset(navigate('MainTab'), navigate('Wish', { wish: data })));
        }
        return id;
      }),

    async shareProduct({ api, wait }, { productId, to }) {
      return (await wait(api.products.share({ productId, params: { to } }))).ok;
    },
    async shareWish({ api, wait }, { wishId, to, notifyMatches }) {
      return (await wait(api.wishes.share({ wishId, params: { to, notifyMatches } }))).ok;
    },
  },
  {
    once: ['publishProduct', 'publishWish', 'shareProduct', 'shareWish'],
    apart: {
      publishProduct: draftOf,
      publishWish: draftOf,
      updateProduct: draftOf,
      updateWish: draftOf,
    },
  },
);
