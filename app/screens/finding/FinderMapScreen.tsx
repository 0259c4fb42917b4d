import type { UnknownAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import { useCommand } from '../../components/basics/useCommand';
import { useQuestion } from '../../components/basics/useQuestion';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { AddressPicker } from '../../components/maps/AddressPicker';
import type { Address } from '../../core/records';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import type { RootState } from '../../state/root';
import search from '../../state/search';
import searchProducts from '../../state/searchProducts';
import searchWishes from '../../state/searchWishes';
import { DistanceSlider } from './DistanceSlider';
import { placeOf, type Search } from './feedRules';

interface Place {
  select: (state: RootState) => Search;
  updateAddress: (address: Partial<Address>) => UnknownAction;
  updateRadius: (radius: number) => UnknownAction;
}
/** Whose place and distance they may be. */
const searches: Record<'search' | 'searchProducts' | 'searchWishes', Place> = {
  search: { ...search, select: (state) => state.search },
  searchProducts: { ...searchProducts, select: (state) => state.searchProducts.search },
  searchWishes: { ...searchWishes, select: (state) => state.searchWishes.search },
};

/** Chooses where a search looks, and how far. */
export default function FinderMapScreen({
  params: { slice = 'searchWishes' },
}: ScreenProps<'FinderMap'>) {
  const { select, updateAddress, updateRadius } = searches[slice];
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const ask = useQuestion();
  const [send, isBusy] = useCommand({ tells: true });
  const chosen = useSelector(select);
  const home = useSelector(getMainAddress);
  const isGuest = useSelector(({ auth }) => auth.user?.anonymous);

  async function choose(place: Partial<Address>) {
    dispatch(updateAddress(place));
    const isHome = !isGuest && (await ask(moving));
    if (isHome) {
      await send(myProfile.updateAddress({ ...place, status: 'valid', isDefault: false }));
    }
    back();
  }
  return (
    <Box types="grow white">
      <ListSectionHeader uppercase title={trans('finder.headerSection.distance')} />
      <DistanceSlider
        value={chosen.radius}
        onSlidingComplete={(radius) => void dispatch(updateRadius(radius))}
      />
      <AddressPicker initialAddress={placeOf(chosen, home)} onSelect={choose} />
      <Loading active={isBusy} />
    </Box>
  );
}

const moving = {
  title: trans('finder.updateUserAdress.title'),
  okText: trans('finder.updateUserAdress.yes'),
  cancelText: trans('finder.updateUserAdress.no'),
};
