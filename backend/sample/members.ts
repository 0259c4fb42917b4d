import type { Network } from '../../app/core/records';
import type { Member } from '../state';

type Place = [street: string, city: string, zip: string, lat: number, lng: number];

export const password = 'yorbel123';

interface SampleMember {
  fullname: string;
  /** Of a file in the pictures' folder. */
  portrait?: string;
  /** Where the member's e-mail address is an account too. */
  network?: Network;
  bio: string;
  place?: Place;
  /** How many gifts the member has given in the last year. */
  gave: number;
  /** By first name. */
  invitedBy?: string;
  more?: Partial<Member>;
}

/** Lucía and Marcos are the two to sign in as; each of the others shows something of its own. */
export const members: SampleMember[] = [
  {
    fullname: 'Lucía Romero',
    portrait: 'emma',
    bio: 'Maestra de infantil. Me encanta que las cosas sigan dando vueltas por el barrio.',
    place: ['Calle de Argumosa, 12', 'Madrid', '28012', 40.4079, -3.6985],
    gave: 14,
    more: { hasRatedApp: true },
  },
  {
    fullname: 'Marcos Vidal',
    portrait: 'leo',
    bio: 'Recién llegado a la zona y con la casa medio vacía. Cocino bien y arreglo bicis.',
    place: ['Paseo de las Delicias, 40', 'Madrid', '28045', 40.4008, -3.6944],
    gave: 4,
    invitedBy: 'Lucía',
    more: {
      cardsToPay: [
        { id: 'card_5100', brand: 'Mastercard', last4: '5100', expMonth: 11, expYear: 2037 },
      ],
    },
  },
  {
    fullname: 'Ana Belmonte',
    portrait: 'ana',
    bio: 'Ilustradora. Regalo libros cuando ya no caben y me los encuentro en casa de mis amigos.',
    place: ['Calle del Pez, 21', 'Madrid', '28004', 40.4239, -3.7065],
    gave: 11,
  },
  {
    fullname: 'Rosa Gil',
    portrait: 'rosa',
    bio: 'Jubilada y ocupadísima. Si te hace falta algo para coser, pregúntame.',
    place: ['Calle de Santa Isabel, 30', 'Madrid', '28012', 40.4103, -3.6961],
    gave: 22,
  },
  {
    fullname: 'Olga Prieto',
    portrait: 'olga',
    bio: 'Tengo un balcón que parece una selva. Reparto esquejes todos los meses.',
    place: ['Calle de Ponzano, 55', 'Madrid', '28003', 40.4405, -3.6989],
    gave: 16,
    invitedBy: 'Rosa',
  },
  {
    fullname: 'Sara Montes',
    portrait: 'sara',
    bio: 'Enfermera con turnos raros: contesto tarde, pero contesto.',
    place: ['Calle de Embajadores, 102', 'Madrid', '28012', 40.4044, -3.7021],
    gave: 5,
    invitedBy: 'Lucía',
    more: { hasDialog: true, flags: [{ id: 1, type: 'invite-friends', level: 1 }] },
  },
  {
    fullname: 'Abel Nsue',
    portrait: 'abel',
    bio: 'Restauro muebles en Arganzuela. Lo que no vendo, lo regalo.',
    place: ['Calle de Palos de la Frontera, 8', 'Madrid', '28012', 40.4036, -3.6948],
    gave: 8,
    more: {
      badge: 'foodBadge1',
      professional: {
        website: '/web/taller-abel',
        promotion: 'Operación trastero',
        promotionLink: 'yorbel://yorbel/promotion/1',
        metadata: [
          { title: 'Qué hacemos', description: 'Lijamos, encolamos y barnizamos muebles viejos.' },
          { title: 'Horario', description: 'De martes a sábado, de 10:00 a 14:00.' },
          { title: 'Por qué pedimos algo', description: 'El precio cubre solo los materiales.' },
        ],
      },
    },
  },
  {
    fullname: 'Paco Herrero',
    portrait: 'paco',
    bio: 'Vendí la ferretería y me quedé con la mitad en casa.',
    place: ['Calle de Toledo, 75', 'Madrid', '28005', 40.4094, -3.7103],
    gave: 9,
    invitedBy: 'Rosa',
  },
  {
    fullname: 'Inés Cano',
    portrait: 'ines',
    bio: 'Dos niños, un perro y demasiados juguetes.',
    place: ['Calle de Ibiza, 19', 'Madrid', '28009', 40.4181, -3.6754],
    gave: 7,
    invitedBy: 'Rosa',
  },
  {
    fullname: 'Omar Benali',
    portrait: 'omar',
    bio: 'Toco la batería y lo siento por mis vecinos.',
    place: ['Calle de Marcelo Usera, 60', 'Madrid', '28026', 40.3863, -3.7073],
    gave: 3,
  },
  {
    fullname: 'Hugo Lindqvist',
    portrait: 'hugo',
    network: 'google',
    bio: 'De Malmö a Malasaña. Me mudo cada dos años, así que regalo cada dos años.',
    place: ['Calle de San Andrés, 9', 'Madrid', '28004', 40.4267, -3.7036],
    gave: 6,
    invitedBy: 'Olga',
  },
  {
    fullname: 'Nadia Rahmani',
    portrait: 'nadia',
    network: 'facebook',
    bio: 'Estudio Arquitectura. Busco libros, ofrezco tardes de dibujo.',
    place: ['Calle de Bravo Murillo, 210', 'Madrid', '28020', 40.4575, -3.7028],
    gave: 2,
    invitedBy: 'Olga',
  },
  {
    fullname: 'Bruno Salas',
    portrait: 'bruno',
    bio: 'Profesor de instituto. Todo lo que tengo ha pasado por el aula.',
    place: ['Calle de Alcalá, 310', 'Madrid', '28027', 40.4319, -3.6528],
    gave: 8,
    invitedBy: 'Olga',
  },
  {
    fullname: 'Gala Mbaye',
    portrait: 'gala',
    bio: 'Modista. De unas cortinas hago un vestido.',
    place: ['Calle de General Ricardos, 88', 'Madrid', '28019', 40.3951, -3.7259],
    gave: 6,
  },
  {
    fullname: 'Dani Otero',
    portrait: 'dani',
    network: 'facebook',
    bio: 'Patino, viajo y vivo con poca cosa.',
    place: ['Calle del Doctor Esquerdo, 77', 'Madrid', '28007', 40.4165, -3.6689],
    gave: 3,
  },
  {
    fullname: 'Mara Quintana',
    portrait: 'mara',
    network: 'facebook',
    bio: 'Fotógrafa de bodas entre semana y de gatos los domingos.',
    place: ['Calle de Gaztambide, 14', 'Madrid', '28015', 40.4335, -3.7156],
    gave: 5,
    invitedBy: 'Ana',
  },
  {
    fullname: 'Ravi Kapoor',
    portrait: 'ravi',
    bio: 'Cocinero. Si sobra, se reparte.',
    place: ['Calle del Ave María, 33', 'Madrid', '28012', 40.4099, -3.7008],
    gave: 7,
  },
  {
    fullname: 'Lin Zhao',
    portrait: 'lin',
    network: 'apple',
    bio: 'Tengo una tienda de té en Usera y una debilidad por los relojes.',
    place: ['Calle de Dolores Barranco, 41', 'Madrid', '28026', 40.3853, -3.7035],
    gave: 4,
  },
  {
    fullname: 'Iván Soler',
    portrait: 'ivan',
    bio: 'Informático. Lo pido todo y luego ya veo.',
    place: ['Avenida de la Albufera, 140', 'Madrid', '28038', 40.3937, -3.6585],
    gave: 1,
  },
  {
    fullname: 'Vera Lozano',
    portrait: 'vera',
    network: 'facebook',
    bio: 'Violinista. Mi casa es un almacén con buena acústica.',
    place: ['Calle Mayor, 5', 'Alcalá de Henares', '28801', 40.4819, -3.3655],
    gave: 4,
  },
  {
    fullname: 'Max Obiang',
    portrait: 'max',
    bio: 'Entrenador. Las zapatillas gastadas también tienen futuro.',
    place: ['Calle de Madrid, 60', 'Getafe', '28901', 40.3069, -3.7318],
    gave: 2,
  },
  {
    fullname: 'Noor Haddad',
    portrait: 'noor',
    bio: 'Periodista. Hace meses que no paro por casa.',
    place: ['Calle de Arturo Soria, 200', 'Madrid', '28033', 40.4651, -3.6498],
    gave: 2,
    // Away for weeks: who asks for a gift of hers is warned.
    more: { seenAt: 0 },
  },
  {
    fullname: 'Teo Aguirre',
    portrait: 'teo',
    bio: 'Me he criado con ropa heredada y a mucha honra.',
    place: ['Calle de Laín Calvo, 11', 'Madrid', '28011', 40.4086, -3.7293],
    gave: 1,
    more: { termsAccepted: false },
  },
  {
    fullname: 'Tito Barrios',
    portrait: 'tito',
    bio: 'Coleccionista arrepentido.',
    place: ['Carrer de Colón, 20', 'Valencia', '46004', 39.4695, -0.3721],
    gave: 3,
  },
  {
    fullname: 'Nora Sanz',
    bio: '',
    gave: 0,
    // Signed up a moment ago: the code from the mail is still missing.
    more: { emailConfirmed: false },
  },
];

/** By first names; Lucía and Marcos are friends. */
export const friends = `
Lucía: Marcos Ana Rosa Sara Paco Inés Hugo Gala Ravi Olga Bruno Mara
Marcos: Sara Hugo Ravi Omar Ana
Ana: Olga Mara Hugo Gala Nadia
Rosa: Paco Inés Olga Gala Bruno Lin
Olga: Inés Bruno Vera
Sara: Ravi Omar
Hugo: Dani Mara
Gala: Omar Nadia`;

/** Friend requests under way: from, to, and why. */
export const friendRequests: [from: string, to: string, reason: string][] = [
  ['Nadia', 'Lucía', 'Nos conocimos cuando vine a por los libros. ¡Gracias otra vez!'],
  ['Dani', 'Lucía', 'Soy el vecino del tercero, el del patinete.'],
  ['Lin', 'Marcos', 'Tengo más tazas para ti.'],
  ['Lucía', 'Vera', 'Mi hija quiere aprender violín y me han hablado muy bien de ti.'],
];
