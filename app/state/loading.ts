import { defineSlice } from '../core/kit/slice';

const initialState = { show: false, opacity: 0.8 };

/** The overlay over all screens, for what a member has to wait for. */
const slice = defineSlice('LOADING_', initialState, ({ on, patch }) => ({
  show: on(
    (opacity?: number) => ({ opacity }),
    (_, { opacity = initialState.opacity }) => ({ show: true, opacity }),
  ),
  ...patch({ hide: { show: false } }),
}));
export const { types: LoadingTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
