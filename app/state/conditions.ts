import type { ConditionId } from '../core/records';
import { trans } from '../core/texts/trans';
import { normalize } from './shared/normalizers';
import { referenceTable } from './shared/referenceTable';

export interface Condition {
  id: ConditionId | 'all';
  key?: string;
  title: string;
  description?: string;
}

const keys = [
  ['NEW', 'new'],
  ['VERYGOOD', 'awesome'],
  ['GOOD', 'good'],
  ['REGULAR', 'satisfactory'],
  ['REPAIRABLE', 'repairable'],
] as const;

/** Stands for no filter. */
export const conditionAll: Condition = { id: 'all', title: 'Todas' };
export const allConditions: Condition[] = [
  ...keys.map(([id, key]) => ({
    id,
    key,
    title: trans(`publish.condition.${key}.title`),
    description: trans(`publish.condition.${key}.text`),
  })),
  conditionAll,
];
export const getNormalizedConditions = () => normalize(allConditions);

const slice = referenceTable<Condition>('CONDITIONS_');
export const { types: ConditionsTypes, reducer, handlers, initialState } = slice;
export default slice.creators;
