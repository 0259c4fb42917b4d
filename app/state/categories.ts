import { config } from '../core/config';
import { trans } from '../core/texts/trans';
import { normalize } from './shared/normalizers';
import { referenceTable } from './shared/referenceTable';

export interface Category {
  id: number | 'all';
  name: string;
  /** Addresses of pictures. */
  icon?: string;
  iconSelected?: string;
}

/** Of deeds, which are neither new nor worn, and needn't be photographed. */
export const deedsId = 9;

const names = [
  [8, 'food'],
  [3, 'home'],
  [5, 'fashion'],
  [6, 'children'],
  [1, 'sport'],
  [4, 'media'],
  [2, 'electronics'],
  [12, 'appliances'],
  [10, 'garden'],
  [11, 'pets'],
  [13, 'beauty'],
  [deedsId, 'actions'],
  [7, 'others'],
] as const;

/** Stands for no filter. */
export const categoryAll: Category = { id: 'all', name: 'Categorias' };
export const allCategories: Category[] = [
  ...names.map(([id, name]) => ({
    id,
    name: trans(`static.categories.${name}`),
    icon: `${config.picturesUrl}/categories/${name}.png`,
    iconSelected: `${config.picturesUrl}/categories/${name}-selected.png`,
  })),
  categoryAll,
];
export const foodCategory = allCategories[0] as Category;
export const getNormalizedCategories = () => normalize(allCategories);

const slice = referenceTable<Category>('CATEGORIES_');
export const { types: CategoriesTypes, reducer, handlers, initialState } = slice;
export default slice.creators;
