import myWishes from '../state/myWishes';
import { loadMine, wishesOf } from './itemLists';
import { bind } from './steps';

export const myWishesWorkers = bind(myWishes, {
  get: loadMine(wishesOf, myWishes, myWishes.set),
});
