import { defineSlice } from '../core/kit/slice';
import type { WizardContent } from '../core/records';
import type { Opening } from './navigation';

/** What a new member still has to go through, as the back-end wants it. */
const initialState = {
  /** The codes of the steps; the first is on show. */
  requirements: [] as string[],
  requirementsContent: {} as WizardContent,
};

const slice = defineSlice('WIZARD_', initialState, ({ on, optional, command }) => ({
  setRequirements: optional('requirements'),
  setRequirementsContent: optional('requirementsContent'),
  removeCurrentRequirement: on((state) => ({
    ...state,
    requirements: state.requirements.slice(1),
  })),
  clean: on(() => initialState),

  init: command((from?: string) => ({ from })),
  finish: command((action: Opening) => ({ action })),
  navigateToNextIfNeeded: command(),

  // Nothing sends these yet.
  get: command((from?: string) => ({ from })),
  navigateRequirement: command((requirement: string) => ({ requirement })),
}));
export const { types: WizardTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
