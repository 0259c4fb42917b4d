import type { IconName } from '../../assets/glyphs';
import type { Address } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { countDifferences } from '../../core/utilities';
import { type Category, categoryAll, foodCategory } from '../../state/categories';
import { type GiftFilters, initialFilters, type initialState } from '../../state/searchProducts';

/** A button in the row under the search bar. */
export interface Chip {
  name: 'filters' | 'category' | 'food' | 'location';
  label?: string;
  glyph?: IconName;
  /** The address of a picture. */
  picture?: string;
  isSelected: boolean;
}

/** The category has a chip of its own. */
const hasFilters = (filters: GiftFilters) =>
  countDifferences({ ...filters, category: categoryAll }, initialFilters) > 0;

const look = ({ name, icon, iconSelected }: Category, isSelected: boolean) => ({
  label: name,
  picture: isSelected ? iconSelected : icon,
  isSelected,
});
export const categoryChip = (category: Category): Chip => ({
  name: 'category',
  ...look(category, category.id !== categoryAll.id),
});

export interface Search {
  text: string;
  address: Partial<Address> | null;
  /** 3000 is no limit, and so is the 0 of a search by words alone. */
  radius: number;
}
export const placeOf = ({ address }: Search, home: Address | null) =>
  (address?.lat ? address : home) ?? undefined;

/** The same for searches that have the same answer. */
export function queryOf(search: Search, home: Address | null) {
  const { lat, lng } = placeOf(search, home) ?? {};
  return JSON.stringify({ ...search, address: [lat, lng] });
}

export function locationChip(
  { radius }: Pick<Search, 'radius'>,
  town = trans('publish.menu.location'),
): Chip {
  const isLimited = radius > 0 && radius < 3000;
  const label = isLimited ? `${town} (~${radius}km)` : town;
  return { name: 'location', glyph: 'location', label, isSelected: true };
}

/** What was searched for, in words, over the results. */
export const tagsOf = (search: Search & { category: Category }, home: Address | null) =>
  [
    search.text.trim(),
    search.category.name,
    placeOf(search, home)?.name,
    search.radius && `${search.radius} km`,
  ].filter((tag) => typeof tag === 'string' && tag !== '') as string[];

type Gifts = Pick<typeof initialState, 'ids' | 'search' | 'nearbyResults' | 'nearbyDistance'>;

export function giftChips({ search }: Pick<Gifts, 'search'>, town?: string): Chip[] {
  const { category, myFriends } = search.filters;
  const isFood = category.id === foodCategory.id;
  const chips: Chip[] = [
    { name: 'filters', glyph: 'equalizer', isSelected: hasFilters(search.filters) },
    categoryChip(isFood ? categoryAll : category),
    { name: 'food', ...look(foodCategory, isFood) },
  ];
  return search.address && !myFriends ? [...chips, locationChip(search, town)] : chips;
}

export const wishChips = (
  { search }: { search: Search & { category: Category } },
  town?: string,
): Chip[] => [categoryChip(search.category), locationChip(search, town)];

/** Says that the gifts found lie far away. */
export function farAwayNote({ ids, search, nearbyResults, nearbyDistance }: Gifts) {
  if (nearbyResults || search.text || !ids.length) return undefined;
  const { id, name } = search.filters.category;
  const scope = id === categoryAll.id ? 'generic' : 'category';
  const texts = `finder.products.noNearbyResults.${scope}` as const;
  const params = { category: name, distance: Math.round(nearbyDistance / 1000) };
  return {
    title: trans(`${texts}.title`, params),
    subtitle1: trans(`${texts}.subtitle1`),
    subtitle2: trans(`${texts}.subtitle2`),
    note: trans(`${texts}.note`, params),
  };
}
