import { config } from './config';
import { compareByIds, countDifferences, getFullUrl, urlWithParams } from './utilities';

test.each([
  [{}, 'https://a.es'],
  [{ q: 'una silla/mesa?', page: 2 }, 'https://a.es?q=una%20silla/mesa?&page=2'],
  [{ name: 'Tom & Ana=1+1 #3' }, 'https://a.es?name=Tom%20%26%20Ana%3D1%2B1%20%233'],
])('parameters %p stay what they are', (params, address) => {
  expect(urlWithParams('https://a.es', params)).toBe(address);
});

test('pages of the website can know who opens them', () => {
  const page = `${config.webUrl}/terminos-de-uso`;
  expect(getFullUrl('terminos-de-uso')).toBe(page);
  expect(getFullUrl('terminos-de-uso', true, { a: 1 })).toBe(`${page}?fromApp=true&a=1`);
});

test('lists differ by their records, records by their fields', () => {
  expect(compareByIds([{ id: 1 }, { id: 2 }], [{ id: 2 }, { id: 1 }, { id: '1' }])).toBe(false);
  expect(compareByIds([{ id: 1 }], [{ id: 2 }])).toBe(true);
  expect(countDifferences({ a: [1], b: 1, c: 2 }, { a: [1], b: 2, d: 3 })).toBe(2);
  expect(countDifferences({ a: 1 }, [])).toBe(0);
});
