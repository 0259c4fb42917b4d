import type { Picture } from '../../../app/assets/images';

declare const require: (file: string) => Picture;

/** Members and gifts of the sample neighbourhood. */
export const faces = [
  require('../../../backend/pictures/members/ana.jpg'),
  require('../../../backend/pictures/members/abel.jpg'),
  require('../../../backend/pictures/members/bruno.jpg'),
];
export const gifts = [
  ['Lámpara de mesa', require('../../../backend/pictures/gifts/table-lamp.jpg')],
  ['Bicicleta roja', require('../../../backend/pictures/gifts/bicycle.jpg')],
  ['Oso de peluche', require('../../../backend/pictures/gifts/teddy-bear.jpg')],
  ['Cafetera italiana para seis tazas', require('../../../backend/pictures/gifts/moka-pot.jpg')],
  ['Maleta', require('../../../backend/pictures/gifts/suitcase.jpg')],
  ['Planta', require('../../../backend/pictures/gifts/house-plant.jpg')],
  ['Guitarra', require('../../../backend/pictures/gifts/electric-guitar.jpg')],
  ['Cochecito', require('../../../backend/pictures/gifts/pram.jpg')],
] as const;
