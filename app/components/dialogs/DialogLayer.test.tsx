import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { pressEscape } from '../../platform/escape.web';
import { useEscape } from '../basics/useEscape';
import { DialogLayer, DialogScope, Window } from './DialogLayer';

const heard: string[] = [];
function Form() {
  useEscape(true, () => heard.push('step'));
  return <Window visible onEscape={() => heard.push('dialog')} />;
}
const asItIs = (dialog: ReactNode) => dialog;

test('back closes a dialog before it takes a step of the form beneath, also on a return to both', () => {
  const page = (isInSight: boolean) => (
    <DialogLayer>
      <DialogScope isInSight={isInSight} around={asItIs}>
        <Form />
      </DialogScope>
    </DialogLayer>
  );
  render(page(true));
  screen.rerender(page(false));
  expect(pressEscape()).toBe(false);
  screen.rerender(page(true));
  pressEscape();
  expect(heard).toEqual(['dialog']);
});
