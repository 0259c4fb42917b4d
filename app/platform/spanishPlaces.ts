import type { GeocodedPlace, Point } from './location';

/** Name, town, province, postal code, latitude and longitude. */
const table = `
Sol, Madrid, Madrid, 28013, 40.4168, -3.7038
Malasaña, Madrid, Madrid, 28004, 40.4265, -3.7046
Lavapiés, Madrid, Madrid, 28012, 40.4088, -3.7009
La Latina, Madrid, Madrid, 28005, 40.4110, -3.7110
Chamberí, Madrid, Madrid, 28010, 40.4344, -3.7038
Argüelles, Madrid, Madrid, 28008, 40.4300, -3.7160
Salamanca, Madrid, Madrid, 28001, 40.4270, -3.6860
Retiro, Madrid, Madrid, 28009, 40.4180, -3.6750
Prosperidad, Madrid, Madrid, 28002, 40.4440, -3.6740
Cuatro Caminos, Madrid, Madrid, 28020, 40.4500, -3.7000
Tetuán, Madrid, Madrid, 28039, 40.4600, -3.7080
Arganzuela, Madrid, Madrid, 28045, 40.3980, -3.6940
Vallecas, Madrid, Madrid, 28018, 40.3900, -3.6600
Carabanchel, Madrid, Madrid, 28025, 40.3830, -3.7310
Usera, Madrid, Madrid, 28026, 40.3870, -3.7070
Hortaleza, Madrid, Madrid, 28033, 40.4740, -3.6500
Moncloa, Madrid, Madrid, 28015, 40.4347, -3.7192
Getafe, Getafe, Madrid, 28901, 40.3083, -3.7327
Leganés, Leganés, Madrid, 28911, 40.3272, -3.7635
Alcalá de Henares, Alcalá de Henares, Madrid, 28801, 40.4820, -3.3640
Móstoles, Móstoles, Madrid, 28931, 40.3223, -3.8650
Alcobendas, Alcobendas, Madrid, 28100, 40.5475, -3.6420
Gràcia, Barcelona, Barcelona, 08012, 41.4036, 2.1560
Eixample, Barcelona, Barcelona, 08007, 41.3917, 2.1649
Ciutat Vella, Barcelona, Barcelona, 08002, 41.3825, 2.1769
Hospitalet de Llobregat, Hospitalet de Llobregat, Barcelona, 08901, 41.3597, 2.0997
Vitoria, Vitoria, Álava, 01001, 42.8467, -2.6716
Albacete, Albacete, Albacete, 02001, 38.9943, -1.8585
Alicante, Alicante, Alicante, 03001, 38.3452, -0.4810
Almería, Almería, Almería, 04001, 36.8340, -2.4637
Ávila, Ávila, Ávila, 05001, 40.6566, -4.6818
Badajoz, Badajoz, Badajoz, 06001, 38.8794, -6.9707
Palma, Palma, Islas Baleares, 07001, 39.5696, 2.6502
Burgos, Burgos, Burgos, 09001, 42.3439, -3.6969
Cáceres, Cáceres, Cáceres, 10001, 39.4753, -6.3724
Cádiz, Cádiz, Cádiz, 11001, 36.5271, -6.2886
Castellón de la Plana, Castellón de la Plana, Castellón, 12001, 39.9864, -0.0513
Ciudad Real, Ciudad Real, Ciudad Real, 13001, 38.9848, -3.9274
Córdoba, Córdoba, Córdoba, 14001, 37.8882, -4.7794
A Coruña, A Coruña, A Coruña, 15001, 43.3623, -8.4115
Cuenca, Cuenca, Cuenca, 16001, 40.0704, -2.1374
Girona, Girona, Girona, 17001, 41.9794, 2.8214
Granada, Granada, Granada, 18001, 37.1773, -3.5986
Guadalajara, Guadalajara, Guadalajara, 19001, 40.6330, -3.1669
San Sebastián, San Sebastián, Guipúzcoa, 20001, 43.3183, -1.9812
Huelva, Huelva, Huelva, 21001, 37.2614, -6.9447
Huesca, Huesca, Huesca, 22001, 42.1318, -0.4078
Jaén, Jaén, Jaén, 23001, 37.7796, -3.7849
León, León, León, 24001, 42.5987, -5.5671
Lleida, Lleida, Lleida, 25001, 41.6176, 0.6200
Logroño, Logroño, La Rioja, 26001, 42.4627, -2.4450
Lugo, Lugo, Lugo, 27001, 43.0097, -7.5568
Málaga, Málaga, Málaga, 29001, 36.7213, -4.4214
Murcia, Murcia, Murcia, 30001, 37.9922, -1.1307
Pamplona, Pamplona, Navarra, 31001, 42.8125, -1.6458
Ourense, Ourense, Ourense, 32001, 42.3358, -7.8639
Oviedo, Oviedo, Asturias, 33001, 43.3619, -5.8494
Gijón, Gijón, Asturias, 33201, 43.5322, -5.6611
Palencia, Palencia, Palencia, 34001, 42.0096, -4.5288
Las Palmas de Gran Canaria, Las Palmas de Gran Canaria, Las Palmas, 35001, 28.1235, -15.4363
Pontevedra, Pontevedra, Pontevedra, 36001, 42.4310, -8.6444
Vigo, Vigo, Pontevedra, 36201, 42.2406, -8.7207
Salamanca, Salamanca, Salamanca, 37001, 40.9701, -5.6635
Santa Cruz de Tenerife, Santa Cruz de Tenerife, Santa Cruz de Tenerife, 38001, 28.4636, -16.2518
Santander, Santander, Cantabria, 39001, 43.4623, -3.8100
Segovia, Segovia, Segovia, 40001, 40.9429, -4.1088
Sevilla, Sevilla, Sevilla, 41001, 37.3891, -5.9845
Soria, Soria, Soria, 42001, 41.7636, -2.4649
Tarragona, Tarragona, Tarragona, 43001, 41.1189, 1.2445
Teruel, Teruel, Teruel, 44001, 40.3456, -1.1065
Toledo, Toledo, Toledo, 45001, 39.8628, -4.0273
Valencia, Valencia, Valencia, 46001, 39.4699, -0.3763
Valladolid, Valladolid, Valladolid, 47001, 41.6523, -4.7245
Bilbao, Bilbao, Vizcaya, 48001, 43.2630, -2.9350
Zamora, Zamora, Zamora, 49001, 41.5035, -5.7446
Zaragoza, Zaragoza, Zaragoza, 50001, 41.6488, -0.8891
Ceuta, Ceuta, Ceuta, 51001, 35.8894, -5.3213
Melilla, Melilla, Melilla, 52001, 35.2923, -2.9381`;

export const places = table
  .trim()
  .split('\n')
  .map((line) => {
    const [name, town, province, postalCode, lat, lng] = line.split(', ') as [
      string,
      string,
      string,
      string,
      string,
      string,
    ];
    return { name, town, province, postalCode, position: { lat: Number(lat), lng: Number(lng) } };
  });
type Place = (typeof places)[number];

const geocoded = ({ name, town, province, postalCode, position }: Place): GeocodedPlace => ({
  formattedAddress: `${name === town ? '' : `${name}, `}${postalCode} ${town}, España`,
  subAdminArea: province,
  locality: town,
  postalCode,
  country: 'España',
  countryCode: 'ES',
  position,
});

const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Places by name, or by a postal code: of one not listed, the province is known. */
export function findPlaces(text: string): GeocodedPlace[] {
  const [postalCode] = text.match(/\b\d{5}\b/) ?? [];
  if (postalCode) {
    const listed = places.find((place) => place.postalCode === postalCode);
    const inProvince = places.find((place) => place.postalCode.startsWith(postalCode.slice(0, 2)));
    const found = listed ?? (inProvince && { ...inProvince, postalCode });
    return found ? [geocoded(found)] : [];
  }
  const words = plain(text).match(/[a-z]+/g) ?? [];
  const matches = ({ name, town, province }: Place) => {
    const all = plain(`${name} ${town} ${province} España`);
    return words.every((word) => all.includes(word));
  };
  return words.length ? places.filter(matches).map(geocoded) : [];
}

/** The listed place next to a point, unless it lies more than half a degree away. */
export function placesNear({ latitude, longitude }: Point): GeocodedPlace[] {
  const near = places
    .map((place) => ({
      place,
      away: Math.hypot(place.position.lat - latitude, place.position.lng - longitude),
    }))
    .sort((a, b) => a.away - b.away)[0];
  if (!near || near.away > 0.5) return [];
  return [{ ...geocoded(near.place), position: { lat: latitude, lng: longitude } }];
}
