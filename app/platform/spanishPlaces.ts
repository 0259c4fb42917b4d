import type { GeocodedPlace, Point } from './location';
import { postalCodes } from './postalCodes';

/** In the order of the two digits that their postal codes begin with. */
const provinces = `Álava, Albacete, Alicante, Almería, Ávila, Badajoz, Baleares, Barcelona, Burgos,
Cáceres, Cádiz, Castellón, Ciudad Real, Córdoba, A Coruña, Cuenca, Girona, Granada, Guadalajara,
Guipúzcoa, Huelva, Huesca, Jaén, León, Lleida, La Rioja, Lugo, Madrid, Málaga, Murcia, Navarra,
Ourense, Asturias, Palencia, Las Palmas, Pontevedra, Salamanca, Santa Cruz de Tenerife, Cantabria,
Segovia, Sevilla, Soria, Tarragona, Teruel, Toledo, Valencia, Valladolid, Vizcaya, Zamora, Zaragoza,
Ceuta, Melilla`.split(/,\s/);

interface Place {
  postalCode: string;
  /** Of the town, which may have a second one behind a slash. */
  names: string;
  position: { lat: number; lng: number };
}
export const nameOf = ({ names }: Place) => names.replace(/\/.*/, '');
const provinceOf = ({ postalCode }: Place) => provinces[Number(postalCode.slice(0, 2)) - 1] ?? '';

function readPlaces() {
  const places: Place[] = [];
  const lines = postalCodes.matchAll(/^(\d+)(?: (\d+)([+-]\d+))?(?: (.+))?$/gm);
  for (const [, postalCode = '', lat, lng, names] of lines) {
    places.push({
      ...(places.at(-1) as Place),
      postalCode,
      ...(lat && { position: { lat: Number(lat) / 1000, lng: Number(lng) / 1000 } }),
      ...(names && { names }),
    });
  }
  return places;
}

/** The places of each town behind the text that finds it. The town with the most comes first. */
function groupByTown(places: Place[]) {
  const groups = new Map<string, [Place, ...Place[]]>();
  for (const place of places) {
    const town = `${place.names}, ${provinceOf(place)}, España`;
    const group = groups.get(town);
    if (group) group.push(place);
    else groups.set(town, [place]);
  }
  return [...groups].sort(([, one], [, other]) => other.length - one.length);
}

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

function read() {
  const places = readPlaces();
  const towns = groupByTown(places);
  // All at once, which is much faster.
  const plainTowns = plain(towns.map(([town]) => town).join('\n')).split('\n');
  return { places, towns, plainTowns };
}
let table: ReturnType<typeof read> | undefined;
/** Read when it's first needed, because it keeps a slow phone busy for a moment. */
export function readTable() {
  table ??= read();
  return table;
}

export const isPostalCode = (code: string) =>
  code.length === 5 && postalCodes.includes(`\n${code}`);

function geocoded(place: Place): GeocodedPlace {
  const { postalCode, position } = place;
  const [town, province] = [nameOf(place), provinceOf(place)];
  const area = town === province ? 'España' : `${province}, España`;
  return {
    formattedAddress: `${postalCode} ${town}, ${area}`,
    subAdminArea: province,
    locality: town,
    postalCode,
    country: 'España',
    countryCode: 'ES',
    position,
  };
}

/** The place of the postal code in a text, or the towns that it may name, whose province can follow. */
export function findPlaces(text: string): GeocodedPlace[] {
  const { places, towns, plainTowns } = readTable();
  const [code] = text.match(/\b\d{5}\b/) ?? [];
  if (code) return places.filter(({ postalCode }) => postalCode === code).map(geocoded);
  const words = plain(text).match(/[a-z]+/g);
  if (!words) return [];
  const [name, ...others] = words;
  const rest = others.map((word) => `(?=.*\\b${word})`).join('');
  const mayMean = new RegExp(`^${rest}[^,]*\\b${name}`);
  const start = `(^|/)${words.join('\\W+')}`;
  const best = [new RegExp(`${start}[,/]`), new RegExp(start), mayMean];
  const found = towns.flatMap(([, [place]], at) => {
    const rank = best.findIndex((pattern) => pattern.test(plainTowns[at] ?? ''));
    return rank < 0 ? [] : { place, rank };
  });
  return found
    .sort((one, other) => one.rank - other.rank)
    .slice(0, 20)
    .map(({ place }) => geocoded(place));
}

/** In degrees of latitude: about 30 km. */
const near = 0.3;

/** The places next to a point: several where postal codes share theirs, none far from any. */
export function placesNear({ latitude, longitude }: Point): GeocodedPlace[] {
  const narrowing = Math.cos((latitude * Math.PI) / 180);
  let [least, nearest] = [near, [] as Place[]];
  for (const place of readTable().places) {
    const { lat, lng } = place.position;
    const away = Math.hypot(lat - latitude, (lng - longitude) * narrowing);
    if (away < least) [least, nearest] = [away, [place]];
    else if (away === least) nearest.push(place);
  }
  const position = { lat: latitude, lng: longitude };
  return nearest.map((place) => ({ ...geocoded(place), position }));
}
