import { post } from './endpoint';
import { products } from './products';

export const media = {
  uploadPicture: post<object>('/api/upload/picture'),
  uploadImage: products.uploadImage,
};
