import type { Step } from './living';

/** What is under way: the gift, who asked for it, how far it has come and how many days ago. */
export const exchanges: [gift: string, receiver: string, until: Step, daysAgo: number][] = [
  // The gifts of Lucía
  ['Bicicleta de paseo roja', 'Ana', 'requested', 3],
  ['Bicicleta de paseo roja', 'Omar', 'requested', 2],
  ['Bicicleta de paseo roja', 'Teo', 'requested', 0.1],
  ['Lote de novelas para el verano', 'Sara', 'accepted', 2],
  ['Lámpara de mesilla', 'Hugo', 'confirmed_by_receiver', 4],
  ['Silla de madera', 'Inés', 'confirmed_by_giver', 3],
  ['Ánfora decorativa', 'Bruno', 'rated by the giver', 5],
  ['Ábaco de bolas grandes', 'Gala', 'rejected', 6],
  ['Ábaco de bolas grandes', 'Ravi', 'cancelled', 5],
  // What Marcos asked for, and who asked him
  ['Cuadro de montañas', 'Marcos', 'requested', 1],
  ['Escalera de madera', 'Marcos', 'accepted', 2],
  ['Librería de pino restaurada', 'Marcos', 'accepted', 3],
  ['Maleta de cabina', 'Marcos', 'confirmed_by_giver', 4],
  ['Espejo con marco dorado', 'Marcos', 'rejected', 8],
  ['Cafetera italiana', 'Nadia', 'requested', 1],
  // Handed over: both still have to say how it was
  ['Mochila escolar', 'Sara', 'delivered', 3],
  // Iván asks for everything
  ['Guitarra eléctrica', 'Iván', 'requested', 5],
  ['Portátil para estudiar', 'Iván', 'requested', 5],
  ['Monopatín', 'Iván', 'requested', 4],
  ['Auriculares de diadema', 'Iván', 'requested', 4],
  ['Cámara réflex para piezas', 'Iván', 'requested', 3],
  ['Radio de mesa', 'Iván', 'requested', 3],
  ['Proyector de cine antiguo', 'Iván', 'requested', 2],
  ['Televisor de tubo', 'Iván', 'requested', 2],
  ['Raqueta de tenis', 'Iván', 'requested', 1],
];

/** So many want this one that the later ones wait in line. */
export const mostWanted = {
  gift: 'Cochecito de bebé',
  receivers: 'Iván Ana Gala Mara Nadia Omar Dani Hugo Lin Max Sara Bruno Vera Ravi'.split(' '),
};

/** Gifts offered for wishes. */
export const offers: [gift: string, wish: string, message: string][] = [
  ['Tambor con baquetas', 'Tambor para niños', 'Mis vecinos y yo estaremos encantados.'],
  ['Trompeta', 'Tambor para niños', 'Tambor no tengo, pero ruido hace el mismo.'],
  [
    'Patinete plegable',
    'Patinete para ir al trabajo',
    'Yo me he pasado al monopatín. ¿Lo quieres?',
  ],
  [
    'Ábaco de bolas grandes',
    'Juguetes para aprender a contar',
    'En mi clase ha funcionado con todos. ¡Seguro que le gusta!',
  ],
];

export const keyPacks: [who: string, amount: number][] = [
  ['Iván', 20],
  ['Marcos', 10],
];
export const keyGifts: [from: string, to: string, amount: number][] = [
  ['Lucía', 'Sara', 2],
  ['Rosa', 'Marcos', 1],
];
