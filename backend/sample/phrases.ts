/** What is written with a request for a gift. */
export const requests = [
  '¡Hola! Me vendría genial. Puedo pasarme cuando te venga bien.',
  'Llevo tiempo buscando algo así. Vivo muy cerca y me adapto a tu horario.',
  'Es justo lo que necesito para la casa nueva. ¡Gracias por compartirlo!',
  'Hola, sería para mi hija, que empieza este año. Le haría muchísima ilusión.',
  'Me encantaría darle una segunda vida. Esta semana tengo las tardes libres.',
  'Ando buscando algo parecido desde hace semanas. Si sigue disponible, me salvas.',
  '¡Qué maravilla! Aquí tendría un buen hogar. ¿Te va bien el fin de semana?',
];
export const replies = [
  '¡Hola! Claro que sí. ¿Te va bien mañana por la tarde?',
  'Es para ti. Suelo estar en casa a partir de las seis.',
  '¡Genial! ¿Quedamos en la salida del metro?',
  'Me alegro de que le des uso. ¿El sábado por la mañana?',
];
export const agreements = [
  'Perfecto, allí estaré. ¡Mil gracias!',
  'Me viene de maravilla. Te aviso al salir.',
  'Hecho. Llevo una bolsa grande por si acaso.',
];

/** How the receiver finds the giver. */
export const ratingsOfGivers = [
  'Amabilísima persona, y puntual.',
  'Todo facilidades. Repetiría mañana mismo.',
  'Me esperó aunque llegué tarde. ¡Gracias!',
  'El regalo estaba aún mejor que en las fotos.',
  'Trato estupendo y muy buena conversación.',
  'Rápido y sencillo.',
  'Hasta me ayudó a bajarlo al portal.',
];
export const thanks = [
  'Lo uso todos los días y me acuerdo de ti.',
  'No sabes la ilusión que ha hecho en casa.',
  'Está ya en su sitio y queda perfecto. ¡Gracias!',
  'Gracias por tu generosidad. Ojalá hubiera más gente así.',
  'Me has ahorrado una compra y un disgusto.',
  'Mi hijo no lo suelta ni para dormir.',
  'Un detallazo. Te debo un café.',
  '',
];
/** How the giver finds the receiver. */
export const ratingsOfReceivers = [
  'Un encanto. Sé que lo va a cuidar.',
  'Vino a la hora y con una sonrisa.',
  'Comunicación perfecta desde el primer mensaje.',
  'Da gusto regalar así.',
  'Un placer. ¡Que lo disfrutes!',
  '',
];

export const groups: [name: string, description: string, picture: string, isPrivate?: boolean][] = [
  ['Familias del cole Cervantes', 'Libros, babis y disfraces que pasan de curso en curso.', 'school-bag', true],
  ['Vecinos de Lavapiés', 'Lo que sobra en un portal hace falta en el de al lado.', 'sofa-and-lamp'],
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
