import { defineSlice } from './slice';

const initialState = { visible: false, opacity: 0.8 };
const { types, creators, reducer } = defineSlice(
  'LOADING_',
  initialState,
  ({ on, put, optional, patch, command }) => ({
    show: on(
      (opacity?: number) => ({ opacity }),
      (state, { opacity }) => ({ ...state, visible: true, opacity: opacity || 0.8 }),
    ),
    setOpacity: put('opacity'),
    dim: optional('opacity', 'to'),
    ...patch({ conceal: { visible: false } }),
    hide: on(() => initialState),
    checkSummaryV2: command((id: number) => ({ id })),
  }),
);

test('actions carry their parameters by name and change their slice', () => {
  expect(types.CHECK_SUMMARY_V2).toBe('LOADING_CHECK_SUMMARY_V2');
  expect(creators.checkSummaryV2(3)).toEqual({ type: 'LOADING_CHECK_SUMMARY_V2', id: 3 });
  const shown = reducer(undefined, creators.show(0.5));
  expect(shown).toEqual({ visible: true, opacity: 0.5 });
  expect(reducer(shown, creators.checkSummaryV2(3))).toBe(shown);
  expect(reducer(shown, creators.setOpacity(1))).toEqual({ visible: true, opacity: 1 });
  expect(creators.dim(0.1)).toEqual({ type: 'LOADING_DIM', to: 0.1 });
  expect(reducer(shown, creators.dim(0.1)).opacity).toBe(0.1);
  expect(reducer(shown, creators.dim()).opacity).toBe(0.8);
  expect(reducer(shown, creators.conceal())).toEqual({ visible: false, opacity: 0.5 });
  expect(reducer(shown, creators.hide())).toBe(initialState);
  // @ts-expect-error: the compiler knows each action's parameters
  creators.checkSummaryV2('3');
  // @ts-expect-error: and each field's type
  creators.setOpacity('1');
});
