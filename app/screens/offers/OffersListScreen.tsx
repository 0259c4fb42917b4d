/*
 * Shows the offers for a wish as a grid and opens the pressed one. useRequestList holds the rows
 * and the state of the load, and calls open on a press; RequestGrid draws them. The count in the
 * title comes from the params first and from the rows once there are any.
 */
import { NoResults } from '../../components/lists/NoResults';
import { analytics } from '../../core/analytics/analytics';
import type { ProductRequest } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useHeader, useNavigation } from '../../navigation/screen';
import { idOf } from '../item/itemRules';
import { RequestGrid, useRequestList } from '../requests/RequestGrid';
import { wishOffers } from '../requests/sides';

/** The gifts that were offered for one of the member's wishes. */
export default function OffersListScreen({ params }: ScreenProps<'OffersList'>) {
  const { push, replace } = useNavigation();
  const wishId = idOf(params.wish) ?? '';
  function open({ id: offerId }: ProductRequest, uniqueOffer: boolean) {
    analytics.trackEvent(analytics.events.wishProcess.showOffer);
    // A lone offer takes the place of this list, so going back from it skips a list of one. With
    // several, the list stays below.
    const way = uniqueOffer ? replace : push;
    way('Offer', { offerId, wishId, uniqueOffer });
  }
  const list = useRequestList(wishOffers, wishId, open);
  const isKnown = !list.isLoading && !list.hasFailed;
  // With numOffers at 3, the title says 3 while no rows are there, 2 once two rows are, and 0 when
  // the load ends without any. After a failed load without rows it keeps the 3.
  const count = list.rows.length || (isKnown ? 0 : params.numOffers);
  // Just an unknown count leaves the title blank; 0 still gets its text.
  const title = count === undefined ? '' : trans('offerList.numOffers', { count });
  useHeader({ title });
  return (
    <RequestGrid
      list={list}
      tileOf={() => ({ offering: true })}
      showsGift={{ namePrefix: trans('offerList.from') }}
      heading={{ title, text: trans('offerList.text') }}
      nothing={
        <NoResults transparent hideText image="gifts" title={trans('offerList.noResults')} />
      }
    />
  );
}
