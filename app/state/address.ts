/*
 * Keeps the member's addresses by id, together with the id of the main one. The main address is
 * never stored twice: it is looked up by its id, so an update to its row shows there at once.
 */
import { defineSlice } from '../core/kit/slice';
import { noRows, type Rows } from '../core/pagination';
import type { Address, Id } from '../core/records';
import type { GeocodedPlace } from '../platform/location';

/** The member's addresses. Searches start from the main one. */
const initialState = {
  ...(noRows as Rows<Address>),
  mainId: null as Id | null,
  /** A place being picked. */
  temp: null as GeocodedPlace | null,
  error: null as string | null,
};
/**
 * Taken from the initial state, whose casts widen the nulls to what may come later.
 */
type AddressState = typeof initialState;

const defaultPlace = {
  streetName: 'Plaza Puerta del Sol',
  subLocality: 'Sol',
  formattedAddress: 'Plaza Puerta del Sol, 28013 Madrid, España',
  feature: 'Plaza Puerta del Sol',
  adminArea: 'Comunidad de Madrid',
  position: { lat: 40.417143, lng: -3.703518 },
  postalCode: '28013',
  countryCode: 'ES',
  subAdminArea: 'Madrid',
  streetNumber: 'S/N',
  country: 'España',
  locality: 'Madrid',
};

/**
 * Plain entries change the state, while commands carry only a payload and have no reducer here.
 */
const slice = defineSlice('ADDRESS_', initialState, ({ on, put, patch, command }) => ({
  clean: on(() => initialState),
  set: on(
    (ids: Id[], byId: Record<Id, Address>) => ({ ids, byId }),
    (state, { ids, byId }) => ({ ...state, ids, byId }),
  ),
  update: on(
    (address: Partial<Address>) => ({ address }),
    (state, { address }) => {
      // One that comes without an id has just been saved as the main one.
      const id = address.id ?? state.mainId;
      // Without a main address there is no row to merge into, so the state stays the same object.
      if (id === null) return state;
      // New fields win over old ones and the rest is kept. The id comes last, so that a row saved
      // without one gets the main id.
      const merged = { ...state.byId[id], ...address, id } as Address;
      return { ...state, byId: { ...state.byId, [id]: merged } };
    },
  ),
  setMainAddress: put('mainId', 'id'),

  setUserAddresses: command((mainAddressId: Id, addresses: Address[]) => ({
    mainAddressId,
    addresses,
  })),

  // Nothing sends these yet, nor is there a worker for the last one.
  setTemp: put('temp', 'address'),
  setError: put('error'),
  ...patch({
    setDefaultTemp: { temp: defaultPlace },
    cleanTemp: { temp: null },
    cleanError: { error: null },
  }),
  edit: command((address: Address) => ({ address })),
}));
export const { types: AddressTypes, reducer, handlers } = slice;
export { initialState };
export default slice.creators;

/**
 * Gives null both when no main address is set and when its row isn't there yet.
 */
export const getMainAddress = ({ address: { mainId, byId } }: { address: AddressState }) =>
  mainId === null ? null : (byId[mainId] ?? null);
