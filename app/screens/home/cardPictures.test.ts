import Images from '../../assets/images';
import { config } from '../../core/config';
import { pictureOf } from './cardPictures';

const symbol = { kind: 'symbol', isTinted: false, isLogo: false };

test.each([
  ['Image@Izq', 'bell', { ...symbol, source: Images.bell, isTinted: true }],
  ['Icon@Izq', 'premium.keys3', { ...symbol, source: Images.premium.keys3 }],
  ['Icon@Izq', 'of-a-later-version', { ...symbol, source: undefined }],
  ['Image@Izq', config.status.url, { ...symbol, source: Images.yorbel, isLogo: true }],
  ['Icon@Izq', 'points-10', { kind: 'keys', amount: '10' }],
  ['Icon@Izq', 'points-+', { kind: 'keys', amount: undefined }],
  ['Icon@Izq', 'karma-5', { kind: 'rank', source: Images.rank[5] }],
  ['Icon@Izq', 'reactivate', { kind: 'reactivate' }],
  ['Image@Izq', 'http://fotos.es/1.jpg', { kind: 'photo', uri: 'https://fotos.es/1.jpg' }],
])('%s %s', (imageType, image, expected) => {
  expect(pictureOf(image, imageType)).toEqual(expected);
});
