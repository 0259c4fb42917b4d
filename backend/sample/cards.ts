/** The fixed cards of the home deck; those about friends' gifts and wishes stand among them. */
export const cards: {
  name: string;
  title: string;
  body: string;
  image: string;
  label?: string;
  link?: string;
  urc?: boolean;
}[] = [
  {
    name: 'karma',
    title: 'Tu karma está creciendo',
    body: 'Te falta poco para el siguiente nivel. Mira qué necesitas para subir.',
    image: 'karma-6',
    label: 'Ver',
    link: 'levels-and-badges',
  },
  {
    name: 'points',
    title: 'Tienes llaves para gastar',
    body: 'Pide algo que te haga falta: cada semana recargamos tu saldo.',
    image: 'points-+',
    label: 'Mis llaves',
    link: 'points',
  },
  {
    name: 'notifications',
    title: 'Que no se te escape nada',
    body: 'Activa las notificaciones y sabrás al momento quién quiere tus regalos.',
    image: 'bell',
    label: 'Activar',
    link: 'notifications/edit',
  },
  {
    name: 'reactivate',
    title: 'Un regalo ha caducado',
    body: 'Si lo sigues teniendo, vuelve a publicarlo con un toque.',
    image: 'reactivate',
    label: 'Reactivar',
    link: 'products/expired',
    urc: true,
  },
  {
    name: 'groups',
    title: 'Hay grupos cerca de ti',
    body: 'Encuentra a la gente que comparte lo que te gusta.',
    image: 'friends',
    label: 'Buscar',
    link: 'searchgroups',
    urc: true,
  },
  {
    name: 'promotion',
    title: 'Operación trastero',
    body: 'Tres cosas que no usas, tres vecinos contentos.',
    image: 'gifts',
    label: 'Me apunto',
    link: 'promotion/1',
    urc: true,
  },
  {
    name: 'invite',
    title: 'Invita a tus amigos',
    body: 'Ganas una llave por cada amigo que se una con tu código, y tres más con el tercero.',
    image: 'megaphone',
    label: 'Invitar',
    link: 'invite',
    urc: true,
  },
  {
    name: 'ranking',
    title: 'El ranking de tus amigos se mueve',
    body: 'Mira quién ha compartido más este año.',
    image: 'home.star',
    label: 'Ver',
    link: 'friend-ranking',
  },
  {
    name: 'location',
    title: 'Regalos a la vuelta de la esquina',
    body: 'Comprueba que tu dirección está al día para ver lo más cercano.',
    image: 'location',
    label: 'Revisar',
    link: 'address/edit',
    urc: true,
  },
  {
    name: 'donation',
    title: 'Yorbel vive de ti',
    body: 'Una pequeña donación ayuda a que el barrio siga compartiendo.',
    image: 'premium.donationsHeart3',
    label: 'Donar',
    link: 'donations',
    urc: true,
  },
  {
    name: 'welcome',
    title: '¡Te damos la bienvenida!',
    body: 'Empieza con algo fácil: regala una cosa que no hayas usado en un año.',
    image: 'yorbel',
    label: 'Publicar',
    link: 'publish',
  },
];
