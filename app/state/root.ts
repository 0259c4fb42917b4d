/*
 * Builds the map of reducers for the store from two groups: one is passed on as it is, the other
 * is wrapped so that `cleanStore` makes each slice start from its initial state. A new slice has
 * to be put into one of the groups by hand, and that choice decides whether its state outlives a
 * sign-out. The state type is derived from the same map.
 */
import type { Reducer } from '@reduxjs/toolkit';
import { reducer as global } from '../core/global';
import type { NavigatorState } from '../core/route';
import systemActions, { reducer as system } from '../core/system';
import { reducer as address } from './address';
import { reducer as auth } from './auth';
import { reducer as categories } from './categories';
import { reducer as chat } from './chat';
import { reducer as codePush } from './codePush';
import { reducer as conditions } from './conditions';
import { reducer as discover } from './discover';
import { reducer as events } from './events';
import { reducer as flags } from './flags';
import { reducer as friends } from './friends';
import { reducer as friendsCommon } from './friendsCommon';
import { reducer as friendsProducts } from './friendsProducts';
import { reducer as friendsRequests } from './friendsRequests';
import { reducer as friendsSuggestions } from './friendsSuggestions';
import { reducer as group } from './group';
import { reducer as groups } from './groups';
import { reducer as handshakes } from './handshakes';
import { reducer as handshakesHistory } from './handshakesHistory';
import { reducer as home } from './home';
import { reducer as invitationCode } from './invitationCode';
import { reducer as loading } from './loading';
import { reducer as myFavorites } from './myFavorites';
import { reducer as myProducts } from './myProducts';
import { reducer as myProfile } from './myProfile';
import { reducer as myWishes } from './myWishes';
import { reducer as navigation } from './navigation';
import { reducer as notification } from './notification';
import { reducer as payments } from './payments';
import { reducer as points } from './points';
import { reducer as products } from './products';
import { reducer as profile } from './profile';
import { reducer as profileItems } from './profileItems';
import { reducer as promotion } from './promotion';
import { reducer as publish } from './publish';
import { reducer as ranking } from './ranking';
import { reducer as rate } from './rate';
import { reducer as requests } from './requests';
import { reducer as requestsV2 } from './requestsV2';
import { reducer as routeName } from './routeName';
import { reducer as search } from './search';
import { reducer as searchFriends } from './searchFriends';
import { reducer as searchProducts } from './searchProducts';
import { reducer as searchWishes } from './searchWishes';
import { reducer as settings } from './settings';
import { reducer as shortcuts } from './shortcuts';
import { reducer as userProducts } from './userProducts';
import { reducer as wishes } from './wishes';
import { reducer as wizard } from './wizard';
import { reducer as writing } from './writing';

/** These are the phone's own, and stay when the member signs out. */
const lasting = {
  codePush,
  events,
  flags,
  global,
  invitationCode,
  loading,
  navigation,
  routeName,
  system,
};

/**
 * All others start anew for the next member. That takes no `clean` of theirs: screens send it when
 * they close, and for many slices nothing does yet.
 */
const ofMember = {
  address,
  auth,
  categories,
  chat,
  conditions,
  discover,
  friends,
  friendsCommon,
  friendsProducts,
  friendsRequests,
  friendsSuggestions,
  group,
  groups,
  handshakes,
  handshakesHistory,
  home,
  myFavorites,
  myProducts,
  myProfile,
  myWishes,
  notification,
  payments,
  points,
  products,
  profile,
  profileItems,
  promotion,
  publish,
  ranking,
  rate,
  requests,
  requestsV2,
  search,
  searchFriends,
  searchProducts,
  searchWishes,
  settings,
  shortcuts,
  userProducts,
  wishes,
  wizard,
  writing,
};

/**
 * Hands the reducer undefined in place of its state when `cleanStore` comes, so it falls back on
 * its initial state, as it does when the store starts. The action itself is still passed on, and
 * every other action goes through with the state untouched. A slice that holds ids [1, 2] thus has
 * its initial ids again after `cleanStore`, without a handler of its own for it.
 */
const forgetting =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(action.type === systemActions.cleanStore.type ? undefined : state, action);

/**
 * `Object.fromEntries` forgets which key has which reducer, hence the cast back to `typeof
 * ofMember`. It holds because the wrapping changes neither the names nor the type of any state.
 * The wrapping is done once, when the module loads, so each slice keeps one and the same reducer.
 */
export const reducers = {
  ...lasting,
  ...(Object.fromEntries(
    Object.entries(ofMember).map(([name, reducer]) => [name, forgetting(reducer as Reducer)]),
  ) as typeof ofMember),
};

/**
 * Maps each key to what its reducer returns, so a slice added to either group shows up in the
 * state type by itself.
 */
type Slices = { [Key in keyof typeof reducers]: ReturnType<(typeof reducers)[Key]> };
/**
 * The navigator's reducer isn't in `reducers`: whoever builds the store has to combine it beside
 * them under the key `navigator`, or the state lacks a field that this type promises. It isn't
 * wrapped by `forgetting` here either.
 */
export interface RootState extends Slices {
  navigator: NavigatorState;
}
