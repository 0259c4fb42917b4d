import { appSettings } from '../config';

export default {
  unknown: {
    title: 'Ups...',
    text: 'Ha ocurrido un error inesperado. Inténtalo de nuevo o contacte con nosotros.',
  },
  /** Over what the back-end has to say. */
  refused: { title: 'Error' },
  invitation: {
    banned: {
      title: 'Ups...',
      text: 'Ya has realizado 3 intentos. No puedes introducir un código hasta 1h después del último intento.',
    },
    invalid: {
      title: 'Ups...',
      text: 'El código introducido es incorrecto o ya ha llegado al número máximo de usos.',
    },
    invalidEmail: {
      title: 'Ups...',
      text: 'El email introducido es incorrecto o ya existe una cuenta con ese correo en Yorbel.',
    },
  },
  auth: {
    signup: {
      title: 'Ups...',
      text: `Parece que ya estas registrado con otra cuenta. Si tienes dudas escríbenos a ${appSettings.emails.help}.`,
    },
    login: { title: 'Inténtalo de nuevo', text: 'Parece que te has equivocado de contraseña.' },
    email: {
      title: 'Ups...',
      text: 'El email es incorrecto o ya hay un usuario registrado con él.',
    },
    unauthorized: {
      title: 'Ups...',
      text: 'Ha ocurrido un error inesperado. Tu sesión a caducado.',
    },
    facebook: {
      title: 'Ups...',
      text: 'Existe una cuenta con las mismas credenciales. Si es tuya, puedes unificarlas eliminando una de las dos.',
    },
  },
  product: {
    requested: { text: 'Compartir es vivir. Antes de realizar otra petición, publica un regalo!' },
  },
  profile: { username: { title: 'Error', text: 'El nombre de usuario ya existe.' } },
  form: {
    incomplete: {
      username: { title: 'Ups...', text: 'Alias incompleto\nIntroduce un alias' },
      name: { title: 'Ups...', text: 'Nombre incompleto\nIntroduce tu nombre.' },
    },
  },
} as const;
