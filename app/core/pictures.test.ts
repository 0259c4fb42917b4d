import { faceOf, photoOf, smallFaceOf } from './pictures';

const image = { url: 'full.jpg', width: 800, height: 600 };
const thumbnail = { url: 'thumb.jpg', width: 200, height: 150 };
const photo = { image, thumbnail };

test.each([
  ['an address', { photo: 'full.jpg' }, 'full.jpg', 'full.jpg'],
  ['a list', { photo: [photo] }, 'full.jpg', 'thumb.jpg'],
  ['a list of addresses', { photo: ['full.jpg'] }, 'full.jpg', 'full.jpg'],
  ['a flat record', { photo: image }, 'full.jpg', 'full.jpg'],
  ['a photo without a thumbnail', { photos: [{ image }] }, 'full.jpg', 'full.jpg'],
  ['photos beside an address', { photos: [photo], photo: 'full.jpg' }, 'full.jpg', 'thumb.jpg'],
  ['an empty list beside an address', { photos: [], photo: 'full.jpg' }, 'full.jpg', 'full.jpg'],
  ['nothing', { photos: [], photo: null }, undefined, undefined],
  ['an empty address', { photo: '' }, undefined, undefined],
])('a photo given as %s is read', (_, item, full, small) => {
  expect(photoOf(item)?.image.url).toBe(full);
  expect(photoOf(item)?.thumbnail.url).toBe(small);
});

test('a member without a picture has the default face', () => {
  const avatar = { image: 'a.png', thumbnail: 'a-thumb.jpg' };
  expect([faceOf({ avatar }), smallFaceOf({ avatar })]).toEqual(['a.png', 'a-thumb.jpg']);
  expect(smallFaceOf({ picture: 'p.png' })).toBe('p.png');
  expect(faceOf({ avatar: null })).toMatch(/assets\/img\/face3\.png$/);
});
