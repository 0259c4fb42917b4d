import type { Photo, PhotoVariant, Product } from '../core/records';
import publish, { initialState, reducer } from './publish';

const variant = (url: string): PhotoVariant => ({ url, width: 4, height: 3 });
const photo = (url: string): Photo => ({ image: variant(url), thumbnail: variant(`${url}-thumb`) });

test('a picture is replaced in its place, in whichever form the item held it', () => {
  const flat = variant('b') as unknown as Photo;
  const draft = { ...initialState, images: [photo('a'), flat, photo('c')] };
  const replace = (old: Photo) => reducer(draft, publish.updateImage(old, photo('new'))).images;
  expect(replace(flat)).toEqual([photo('a'), photo('new'), photo('c')]);
  expect(replace(photo('c'))).toEqual([photo('a'), flat, photo('new')]);
  expect(replace(photo('gone'))).toEqual(draft.images);
});

test('what is left of a draft once it is published', () => {
  const gift = { id: 7, name: 'Silla' } as Product;
  const published = [
    publish.update({ title: 'Silla', visibleForFriends: true }),
    publish.setPublishedThumbnail({ mime: 'image/png', data: 'AAAA' }),
    publish.setPublished(gift),
  ].reduce(reducer, initialState);
  const { publishedThumbnail } = published;
  expect(published).toMatchObject({ id: 7, published: gift, hasPublished: true });

  expect(reducer(published, publish.clean())).toEqual({
    ...initialState,
    draftId: 2,
    publishedThumbnail,
    hasPublished: true,
  });
  expect(reducer(published, publish.cleanWithPublished())).toEqual({
    ...initialState,
    draftId: 2,
    published: gift,
  });
  expect(reducer(published, publish.cleanAll())).toEqual({ ...initialState, draftId: 2 });
});

test('a draft that another one has replaced goes on, and nothing of the other stays', () => {
  const first = reducer({ ...initialState, isSending: true }, publish.update({ title: 'Silla' }));
  const second = reducer(first, publish.start({ description: 'Redonda' }));
  expect(second).toEqual({ ...initialState, draftId: 2, description: 'Redonda' });
  expect(reducer(second, publish.start(first))).toEqual({
    ...initialState,
    draftId: 3,
    title: 'Silla',
  });
});
