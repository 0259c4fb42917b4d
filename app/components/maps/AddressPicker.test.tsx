import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { devicePermissions } from '../../core/permissions';
import type { AreaMapProps } from '../../platform/AreaMap';
import { type GeocodedPlace, location, type Point } from '../../platform/location';
import { AddressPicker } from './AddressPicker';

let map: AreaMapProps;
jest.mock('../../platform/AreaMap', () => ({
  AreaMap(props: AreaMapProps) {
    map = props;
    return null;
  },
}));

/** The look-ups under way, by the latitude or the text that they are for. */
let asked: { [what: string]: { answer: (places: GeocodedPlace[]) => void; fail: () => void } };
const ask = (what: string | number) =>
  new Promise<GeocodedPlace[]>((answer, fail) => {
    asked[what] = { answer, fail };
  });
beforeEach(() => {
  jest.useFakeTimers();
  asked = {};
  jest.spyOn(location, 'at').mockImplementation(({ latitude }) => ask(latitude));
  jest.spyOn(location, 'find').mockImplementation(ask);
});
afterEach(() => jest.useRealTimers());

const street = (formattedAddress: string, lat = 0) => ({
  formattedAddress,
  position: { lat, lng: 0 },
});
const answer = (what: string | number, ...places: GeocodedPlace[]) =>
  act(async () => asked[what]?.answer(places));
const fail = (what: string | number) => act(async () => asked[what]?.fail());
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
/** The map reports each step of a move. */
const drag = (...latitudes: number[]) =>
  act(async () => {
    for (const latitude of latitudes) {
      map.onRegionChange?.({ ...at(latitude), latitudeDelta: 0.01, longitudeDelta: 0.01 });
    }
  });
const at = (latitude: number): Point => ({ latitude, longitude: 0 });
const field = () => screen.getByLabelText('Introduce una dirección').props.value;
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

const dispatch = jest.fn((state = null) => state);
function open(props = {}) {
  const onSelect = jest.fn();
  const picker = (more = {}) => (
    <Provider store={createStore(dispatch)}>
      <AddressPicker initialAddress={at(1)} onSelect={onSelect} {...props} {...more} />
    </Provider>
  );
  render(picker());
  return { onSelect, change: (more: object) => screen.rerender(picker(more)) };
}

test('what the map does by itself asks for nothing, and the first drag counts', async () => {
  open();
  await answer(1, street('Calle Uno'));
  await drag(1, 1.000001);
  await pass(1000);
  expect(location.at).toHaveBeenCalledTimes(1);
  await drag(2);
  await pass(800);
  await answer(2, street('Calle Dos'));
  expect(field()).toBe('Calle Dos');
});

test('a confirmation waits for the address under the flag, and late answers change nothing', async () => {
  const { onSelect } = open();
  await drag(1.5, 2);
  await pass(800);
  await drag(2.5, 3);
  await press('Confirmar dirección');
  await answer(2, street('Calle Dos'));
  await pass(800);
  expect(onSelect).not.toHaveBeenCalled();
  await answer(3, street('Calle Tres'));
  await answer(1, street('Calle Uno'));
  expect(onSelect.mock.calls).toEqual([[expect.objectContaining({ name: 'Calle Tres', lat: 3 })]]);
  expect(field()).toBe('Calle Tres');
});

test('where nothing is found there is nothing to confirm, and what failed is looked up again', async () => {
  const { onSelect } = open();
  await answer(1);
  await press('Confirmar dirección');
  await drag(2);
  await pass(800);
  await fail(2);
  await press('Confirmar dirección');
  expect(onSelect).not.toHaveBeenCalled();
  await answer(2, street('Calle Dos'));
  expect(onSelect).toHaveBeenCalledTimes(1);
});

test('who may do without an address is offered that where none is shown', async () => {
  const onSelectNoAddress = jest.fn();
  open({ onSelectNoAddress });
  expect(screen.queryByText('Continuar sin dirección')).toBeNull();
  await answer(1, street('Calle Uno'));
  await act(async () => void fireEvent.press(screen.getByLabelText('Limpiar búsqueda')));
  await press('Continuar sin dirección');
  expect(onSelectNoAddress).toHaveBeenCalledTimes(1);
});

test('an address that comes late stays out of what is being typed', async () => {
  open();
  await act(async () => void fireEvent(screen.getByLabelText('Introduce una dirección'), 'focus'));
  await answer(1, street('Calle Uno'));
  expect(field()).toBe('');
});

test('what is wiped out is gone, also where the field gets the focus at once', async () => {
  open();
  await answer(1, street('Calle Uno'));
  await act(async () => {
    fireEvent.press(screen.getByLabelText('Limpiar búsqueda'));
    fireEvent(screen.getByLabelText('Introduce una dirección'), 'focus');
  });
  expect(field()).toBe('');
});

test('a place is searched once the member pauses, and chosen without another search', async () => {
  open();
  await answer(1, street('Calle Uno'));
  const input = screen.getByLabelText('Introduce una dirección');
  await act(async () => void fireEvent(input, 'focus'));
  for (const text of ['Gr', 'Gran', 'Gran Vía']) {
    await act(async () => void fireEvent.changeText(input, text));
    await pass(text === 'Gran' ? 500 : 100);
  }
  await pass(400);
  const postalCode = '28013';
  await answer('Gran Vía', { ...street('Gran Vía, Madrid', 5), postalCode });
  await answer('Gran', street('Granada', 6));
  expect(screen.queryByText('Granada')).toBeNull();
  await press('Gran Vía, Madrid');
  expect(field()).toBe('Gran Vía, Madrid');
  expect(map.region.latitude).toBe(5);
  await pass(1000);
  await answer(5, street('Calle de Alcalá, 2'), { ...street('Gran Vía, 1, Madrid'), postalCode });
  expect(field()).toBe('Gran Vía, 1, Madrid');
  expect(location.find).toHaveBeenCalledTimes(2);
});

test('where the phone is counts unless the member has chosen a place meanwhile', async () => {
  const positions: ((point: Point) => void)[] = [];
  jest
    .spyOn(location, 'current')
    .mockImplementation(() => new Promise((take) => positions.push(take)));
  jest.spyOn(devicePermissions, 'request').mockResolvedValue(devicePermissions.RESULTS.AUTHORIZED);
  open();
  const locate = () =>
    act(async () => void fireEvent.press(screen.getByLabelText('Buscar mi ubicación actual')));
  await locate();
  await act(async () => positions[0]?.(at(2)));
  expect(map.region.latitude).toBe(2);
  await locate();
  await drag(3);
  await act(async () => positions[1]?.(at(4)));
  expect(map.region.latitude).toBe(2);
});

test('a postal code says where the map begins, and a new one moves it', async () => {
  const { change } = open({ postalCode: '28013' });
  await answer('28013 Spain', street('Sol', 7));
  expect(map.region.latitude).toBe(7);
  change({ postalCode: '99999' });
  await answer('99999 Spain');
  expect(map.region).toMatchObject({ latitude: 46.429, longitude: -10.692 });
});

test('where no place is near, the postal code that was typed goes with the point', async () => {
  const { onSelect } = open({ postalCode: '03205' });
  const elx = { ...street('Elx', 7), locality: 'Elx' };
  await answer('03205 Spain', elx);
  await answer(7, { ...elx, postalCode: '03201' }, { ...elx, postalCode: '03205' });
  await press('Confirmar dirección');
  await drag(8);
  await pass(800);
  await answer(8);
  await press('Confirmar dirección');
  const typed = { city: 'Elx', zip_code: '03205' };
  expect(onSelect.mock.calls).toMatchObject([[{ ...typed, lat: 7 }], [{ ...typed, lat: 8 }]]);
});
