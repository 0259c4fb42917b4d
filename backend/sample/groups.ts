export const groups: [name: string, description: string, picture: string, isPrivate?: boolean][] = [
  [
    'Familias del cole Cervantes',
    'Libros, babis y disfraces que pasan de curso en curso.',
    'school-bag',
    true,
  ],
  [
    'Vecinos de Lavapiés',
    'Lo que sobra en un portal hace falta en el de al lado.',
    'sofa-and-lamp',
  ],
  ['Huertos de balcón', 'Semillas, macetas y mucha paciencia.', 'seedlings'],
  ['Instrumentos musicales', 'Para que lo que merece la pena siga sonando.', 'violin'],
  ['Club de lectura del sur', 'Un libro al mes y muchos de mano en mano.', 'novels'],
  ['Madrid en bici', 'Piezas, cascos y alguna bici entera.', 'bicycle'],
  ['Recién llegados', 'Lo básico para montar una casa desde cero.', 'dining-table'],
  ['Costura y punto', 'Retales, lanas y patrones.', 'sewing-box'],
  ['Bebés de Arganzuela', 'Crecen tan rápido que casi no estrenan.', 'pram'],
  ['Manitas', 'Herramientas que se prestan, se regalan y vuelven.', 'toolbox'],
  ['Juegos de mesa', 'Partidas los jueves e intercambio siempre.', 'board-games'],
  ['Runners del Retiro', 'Zapatillas con kilómetros por delante.', 'running-shoes'],
  ['Fotografía analógica', 'Cámaras, carretes y paciencia.', 'camera'],
  ['Cocina de aprovechamiento', 'Si sobra, se comparte.', 'stew-pot'],
  ['Ropa con historia', 'Armarios que respiran.', 'summer-dress'],
  ['Electrónica con remedio', 'Un tornillo, un fusible y a funcionar.', 'radio'],
  ['Montaña y acampada', 'Material para escaparse el fin de semana.', 'hiking-boots'],
  ['Decoración de segunda mano', 'Casas bonitas sin estrenar nada.', 'vase'],
  ['Estudiantes de la Complutense', 'Apuntes, flexos y muebles de paso.', 'laptop'],
  ['Coleccionistas arrepentidos', 'Admite que no necesitas doce.', 'telephone'],
  ['Amigos de los gatos', 'Rascadores, transportines y fotos.', 'teddy-bear'],
  ['Teatro del barrio', 'Vestuario, atrezo y telones.', 'carousel-horse'],
  ['Deporte en el parque', 'Balones, raquetas y ganas.', 'tennis-racket'],
  ['Plantas de interior', 'Esquejes que viajan en autobús.', 'house-plant'],
  ['Mudanzas solidarias', 'Cajas, manos y una furgoneta de vez en cuando.', 'suitcase'],
];

/** Who has yet to answer an invitation to a group. */
export const invitations: Record<string, string[]> = {
  'Madrid en bici': ['Lucía', 'Hugo'],
  'Recién llegados': ['Marcos'],
  'Familias del cole Cervantes': ['Marcos', 'Gala'],
};
