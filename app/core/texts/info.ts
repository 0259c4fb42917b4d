export default {
  product: {
    requested: { text: 'Compartir es vivir. Antes de realizar otra petición, publica un regalo!' },
  },
  location: {
    missing: {
      title: '¿Has actualizado tu dirección?',
      text: 'Es imprescindible para disfrutar de Yorbel (y nunca se mostrará)',
      button: 'Actualizar',
    },
  },
} as const;
