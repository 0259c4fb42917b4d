/*
 * Runs the appeal on a store with the real reducers and reads its mark back from storage: mounting
 * and opening flip it, closing doesn't.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { DialogLayer } from '../../components/dialogs/DialogLayer';
import { storage } from '../../platform/storage';
import myProfile from '../../state/myProfile';
import { reducers } from '../../state/root';
import { PurchaseModal } from './PurchaseDialogs';

jest.useFakeTimers();

test('the phone notes each start and each opening of the appeal for a donation', async () => {
  const store = configureStore({ reducer: reducers });
  const mark = () => storage.get('DONATION_MODAL_SHOWED');
  render(
    <Provider store={store}>
      <DialogLayer>
        <PurchaseModal />
      </DialogLayer>
    </Provider>,
  );
  // Lets the chain of promises behind the first flip finish; an unset mark has then become 'true'.
  await act(async () => {});
  expect(await mark()).toBe('true');
  await act(async () => void store.dispatch(myProfile.setShowPurchaseModal(true)));
  screen.getByText('Haz una donación a Yorbel');
  expect(await mark()).toBe('false');
  // Closing runs the effect again, but with a chain present and `isShown` false it flips nothing.
  await act(async () => void store.dispatch(myProfile.setShowPurchaseModal()));
  expect(await mark()).toBe('false');
});
