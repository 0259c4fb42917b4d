import { defineSlice } from '../core/kit/slice';

const initialState = { showPrelanding: false };

/** Whether the introduction is still to be shown. Nothing asks that yet, so the store doesn't hold it. */
const slice = defineSlice('TUTORIAL_', initialState, ({ on, patch }) => ({
  clean: on(() => initialState),
  ...patch({
    setPrelanding: { showPrelanding: true },
    unsetPrelanding: { showPrelanding: false },
  }),
}));
export const { types: TutorialsTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
