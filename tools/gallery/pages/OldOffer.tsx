/*
 * Shows the two screens of an offer side by side in one store, so neither has to be reached
 * through the other. The slices are filled by dispatches as the module loads, before the first
 * render, and continuing from the first screen does nothing here.
 */
import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { ScreenScope } from '../../../app/navigation/screen';
import myProducts, { reducer as myProductsReducer } from '../../../app/state/myProducts';
import wishes, { reducer as wishesReducer } from '../../../app/state/wishes';
import { OfferMessageScreen } from '../../../app/unused/OfferMessageScreen';
import { OfferProduct1Screen } from '../../../app/unused/OfferProduct1Screen';
import { Screen } from './Dialogs';
import { feed } from './samples';

const store = configureStore({
  reducer: { myProducts: myProductsReducer, wishes: wishesReducer },
});
const gifts = feed.slice(0, 4);
/**
 * Keeps the order of the feed; the object built below gives the products by id, so both come from
 * the same four gifts.
 */
const ids = gifts.map(({ id }) => id);
store.dispatch(
  myProducts.setGiveAvailable(ids, Object.fromEntries(gifts.map((one) => [one.id, one]))),
);
// wishId matches the wish passed to the first screen, id 1. The message screen gets no props, so
// the offer has to be in the store before it renders.
store.dispatch(wishes.setOffer({ wishId: 1, productId: 3 }));

/** An offer in two steps, as it was once made. */
export function OldOffer() {
  // Held in state so that the scope gets the same object on each render.
  const [route] = useState({ key: 'old', routeName: '' });
  return (
    <Provider store={store}>
      <ScreenScope route={route} focused>
        <Screen height={480}>
          <OfferProduct1Screen wish={{ id: 1 }} onContinue={() => {}} />
        </Screen>
        <Screen height={400}>
          <OfferMessageScreen />
        </Screen>
      </ScreenScope>
    </Provider>
  );
}
