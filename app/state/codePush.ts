import { defineSlice } from '../core/kit/slice';

/** Where an update of the application's script stands. */
const initialState = {
  showPanel: false,
  status: 'UP_TO_DATE',
  progress: { receivedBytes: 0, totalBytes: 0 },
};

const slice = defineSlice('CODE_PUSH_', initialState, ({ on, put }) => ({
  setStatus: put('status'),
  setProgress: on(
    (receivedBytes: number, totalBytes: number) => ({ receivedBytes, totalBytes }),
    (state, { receivedBytes, totalBytes }) => ({
      ...state,
      progress: { receivedBytes, totalBytes },
    }),
  ),
  // Nothing sends these yet.
  clean: on(() => initialState),
  setShowPanel: put('showPanel', 'value'),
}));
export const { types: CodePushTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;
