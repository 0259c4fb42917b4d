import myWishes from '../state/myWishes';
import { loadMine, wishesOf } from './shared/itemLists';
import { bind } from './shared/steps';

export const myWishesWorkers = bind(myWishes, {
  get: loadMine(wishesOf, myWishes, myWishes.set),
});
