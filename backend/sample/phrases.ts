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
/**
 * The giver's answers to a request. Each one says yes and proposes a time or a place, so they suit
 * an exchange that goes ahead and would contradict one that gets rejected.
 */
export const replies = [
  '¡Hola! Claro que sí. ¿Te va bien mañana por la tarde?',
  'Es para ti. Suelo estar en casa a partir de las seis.',
  '¡Genial! ¿Quedamos en la salida del metro?',
  'Me alegro de que le des uso. ¿El sábado por la mañana?',
];
/**
 * The receiver's last word before the handover. None repeats a day, an hour or a place, so each of
 * the three can follow any of the four replies: "¿El sábado por la mañana?" and "Hecho" fit as
 * well as the metro exit and "allí estaré". A new line that names a time would break that.
 */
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
/**
 * These speak of the gift once it is in use, while the ratings above speak of the person and the
 * handover.
 */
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
