import type { UnknownAction } from '@reduxjs/toolkit';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import global, { FLAG_STATUS } from '../../core/global';
import { back, navigate } from '../../core/navigator/navigator';
import {
  type Address,
  type Id,
  type ItemSearchQuery,
  type Presence,
  type Product,
  sameId,
  type Wish,
} from '../../core/records';
import type { Api } from '../../core/rest/api';
import type { ApiResponse, Refusal } from '../../core/rest/client';
import type { PageQuery } from '../../core/rest/endpoint';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { getMainAddress } from '../../state/address';
import discover from '../../state/discover';
import friendsProducts from '../../state/friendsProducts';
import myProducts from '../../state/myProducts';
import myWishes from '../../state/myWishes';
import products from '../../state/products';
import profileItems from '../../state/profileItems';
import type { RootState } from '../../state/root';
import searchProducts from '../../state/searchProducts';
import searchWishes from '../../state/searchWishes';
import wishes from '../../state/wishes';
import { giftsOf, wishesOf } from './itemLists';
import { insist, isGone, make, NOT_FOUND, settle } from './lostAnswers';
import { busy, fail, type Steps } from './steps';

type Call<Data = unknown> = (id: Id) => Promise<ApiResponse<Data>>;

type Item = Product | Wish;
/** What gifts and wishes have alike, each under its own names. */
interface Kind<Of extends Item = Item> {
  /** What events call it. */
  name: 'product' | 'wish';
  events: Record<'delete' | 'like' | 'reactivate', AnalyticsEvent>;
  reactivatedAll: AnalyticsEvent;
  calls(api: Api): {
    get(id: Id, isIdSlug?: boolean): Promise<ApiResponse<Of>>;
    edit(body: { id: Id }): Promise<ApiResponse<Of>>;
    delete: Call;
    reactivate: Call<Partial<Of>>;
    reactivateAll(): Promise<ApiResponse>;
  };
  like(api: Api, id: Id, liked: boolean): Promise<ApiResponse>;
  /** Take it out of the lists of what others have. */
  drops(id: Id): UnknownAction[];
  /** All of a member's. */
  list: typeof giftsOf;
  slice: Record<'setFetching' | 'unsetFetching', () => UnknownAction>;
  /** The one that is open. */
  held(state: RootState): Of | null;
  hold(item: Of): UnknownAction;
  update(fields: Partial<Of>): UnknownAction;
  /** Set by the list of the member's own items before it sends a command. */
  listFlag: string;
  reloadList(): UnknownAction;
}

export const gift: Kind<Product> = {
  name: 'product',
  events: analytics.events.product,
  reactivatedAll: analytics.events.activity.products.reactivateAll,
  calls: (api) => api.products,
  like: (api, productId, liked) => api.products.like({ productId, params: { liked } }),
  list: giftsOf,
  drops: (id) => [
    searchProducts.drop(id),
    friendsProducts.dropProducts(id),
    discover.dropGroupProduct('gifts', id),
    profileItems.drop('product', id),
  ],
  slice: products,
  held: (state) => state.products.product,
  hold: products.setProduct,
  update: products.updateProduct,
  listFlag: FLAG_STATUS.FETCH_MY_PRODUCTS,
  reloadList: () => myProducts.getGive(),
};

export const wish: Kind<Wish> = {
  name: 'wish',
  events: analytics.events.wish,
  reactivatedAll: analytics.events.activity.wishes.reactivateAll,
  calls: (api) => api.wishes,
  like: (api, wishId, liked) => api.wishes.like({ wishId, params: { liked } }),
  list: wishesOf,
  drops: (id) => [
    searchWishes.drop(id),
    friendsProducts.dropWishes(id),
    discover.dropGroupProduct('wishes', id),
    profileItems.drop('wish', id),
  ],
  slice: wishes,
  held: (state) => state.wishes.wish,
  hold: wishes.setWish,
  update: wishes.updateWish,
  listFlag: FLAG_STATUS.FETCH_MY_WISHES,
  reloadList: () => myWishes.get(),
};

/** Whether the flag is set, which counts once. */
export function takeFlag({ dispatch, getState }: Steps, flag: string) {
  const isSet = Boolean(getState().global.flag[flag]);
  if (isSet) dispatch(global.remove(flag));
  return isSet;
}

/** Lays fields over the open item, unless another one is open by now. */
export function updateHeld(
  { dispatch, getState }: Steps,
  kind: Kind,
  id: Id,
  fields: Partial<Item>,
) {
  if (sameId(kind.held(getState())?.id, id)) dispatch(kind.update(fields));
}

export const dropFromLists = ({ dispatch }: Steps, kind: Kind, id: Id) =>
  kind.drops(id).forEach(dispatch);

export const loadItem = (steps: Steps, kind: Kind, id: Id, isIdSlug?: boolean) =>
  busy(steps, kind.slice, 'Fetching', async (): Promise<Presence | false> => {
    const { ok, data, status } = await steps.wait(kind.calls(steps.api).get(id, isIdSlug));
    if (ok && data) steps.dispatch(kind.hold(data));
    else if (status !== NOT_FOUND) return false;
    else {
      // Links name items by text that begins with the id.
      dropFromLists(steps, kind, Number.parseInt(String(id), 10));
      return 'gone';
    }
    return 'there';
  });

/** Tells that an item is no more, and leads away from all that was opened about it. */
export function leaveGone(steps: Steps, kind: Kind, id: Id) {
  const { name } = kind;
  dropFromLists(steps, kind, id);
  return fail(steps, {
    ...titled(`${name}.notFound`),
    button: trans(`${name}.notFound.ok`),
    callback: navigate('MainTab'),
  });
}

export async function toggleLike(steps: Steps, kind: Kind, id: Id) {
  const item = kind.held(steps.getState());
  if (!item || !sameId(item.id, id)) return false;
  const liked = !item.liked;
  const { ok, status } = await insist(steps, () => kind.like(steps.api, id, liked));
  if (status === NOT_FOUND) return leaveGone(steps, kind, id);
  if (!ok) return false;
  analytics.trackEvent(kind.events.like, { [kind.name]: id });
  const likes = item.likes + (liked ? 1 : -1);
  updateHeld(steps, kind, id, { liked, likes });
  return true;
}

/** Publishes what a member has written. */
export function makeItem<Of extends Item, Body extends object>(
  steps: Steps,
  kind: Kind<Of>,
  title: string,
  body: Body,
  create: (body: Body) => Promise<ApiResponse<Of>>,
) {
  const userId = steps.getState().auth.user?.id ?? '';
  return make(steps, {
    what: { [kind.name]: title.trim() },
    create: () => create(body),
    list: () => kind.list(steps, { userId }),
    isIt: (row) => row.type === kind.name && row.title === title.trim(),
    read: ({ id }) => kind.calls(steps.api).get(id),
    renew: ({ id }) => kind.calls(steps.api).edit({ ...body, id }),
  });
}

/** The calls that end an item of the member's own, or put an expired one back on offer. */
export const itemCalls = {
  async delete(steps: Steps, kind: Kind, id: Id) {
    const calls = kind.calls(steps.api);
    const answer = await settle(steps, calls.delete(id), () => isGone(calls.get(id)));
    analytics.trackEvent(kind.events.delete, { [kind.name]: id });
    if (answer.ok) dropFromLists(steps, kind, id);
    return answer;
  },
  async reactivate(steps: Steps, kind: Kind, id: Id) {
    const answer = await insist(steps, () => kind.calls(steps.api).reactivate(id));
    analytics.trackEvent(kind.events.reactivate, { [kind.name]: id });
    return answer;
  },
  async reactivateAll(steps: Steps, kind: Kind) {
    const answer = await insist(steps, () => kind.calls(steps.api).reactivateAll());
    analytics.trackEvent(kind.reactivatedAll);
    return answer;
  },
};

export async function deleteItem(steps: Steps, kind: Kind, id: Id) {
  const isFromList = takeFlag(steps, kind.listFlag);
  const answer = await itemCalls.delete(steps, kind, id);
  if (!answer.ok) return tellRefusal(steps, answer);
  if (isFromList) steps.dispatch(kind.reloadList());
  else steps.follow(back());
  return true;
}

export const reactivate = (steps: Steps, kind: Kind, id: Id) =>
  busy(steps, kind.slice, 'Fetching', async () => {
    const isFromList = takeFlag(steps, kind.listFlag);
    const { ok, data, status } = await itemCalls.reactivate(steps, kind, id);
    if (status === NOT_FOUND && !isFromList) return leaveGone(steps, kind, id);
    if (!ok || !data) return false;
    if (isFromList) steps.dispatch(kind.reloadList());
    else updateHeld(steps, kind, id, data);
    return true;
  });

export async function reactivateAll(steps: Steps, kind: Kind) {
  const { ok } = await itemCalls.reactivateAll(steps, kind);
  if (ok) steps.dispatch(kind.reloadList());
  return ok;
}

/** Says why a call has failed: what the back-end refuses, in its own words if it gave any. */
export function tellRefusal(
  steps: Steps,
  { problem, data }: ApiResponse,
  text = (data as Refusal | null)?.message,
) {
  if (problem !== 'CLIENT_ERROR' || typeof text !== 'string') return fail(steps);
  const code = (data as Refusal | null)?.error as string | undefined;
  return fail(steps, { title: trans('error.refused.title'), text, code });
}

/** Whether a request or an offer is the one that was sent: with another message it is a new one. */
export const says = (message: string, sent: { message: string }) =>
  sent.message.trim() === message.trim();

interface Search {
  address: Partial<Address> | null;
  radius: number;
}
/** What both searches send: the place chosen, or else the main address, and which page. */
export function searchQuery(
  { dispatch, getState }: Steps,
  { address, radius }: Search,
  updateAddress: (address: Search['address']) => UnknownAction,
  { page, perPage }: PageQuery,
): ItemSearchQuery {
  const home = getMainAddress(getState());
  if (!address) dispatch(updateAddress(home));
  const { lat = home?.lat, lng = home?.lng } = address ?? {};
  return { lat, lng, radius, perPage, withMine: true, ...(page > 1 && { page, simple: true }) };
}
/** The entry that stands for all asks for none. */
export const chosen = <Choice extends Id>(id: Choice | 'all') => (id === 'all' ? null : id);
