/*
 * Lists wishes for the sample neighbourhood as plain data, grouped under the first name of whoever
 * has them. Each entry is a tuple read by position, so dropping or moving a value in the middle
 * shifts the ones behind it. Other sample data points here by exact wording: the offers in
 * present.ts name 'Tambor para niños', 'Patinete para ir al trabajo' and 'Juguetes para aprender a
 * contar', so a title changed here has to change there too, accents included. The keys are typed
 * as plain strings, so the compiler lets a misspelt first name pass.
 */
import type { More } from './gifts';

/**
 * The first three values are required. The last two may be left off the end but not skipped: an
 * entry with extras and no picture writes undefined in fourth place, as 'Regadera grande' does
 * before { daysAgo: 70 }. The category is a key of the table in views/itemCards.ts, where 6 reads
 * 'Niños' and 10 'Jardín'. Any number satisfies the type, but one outside 1 to 13 has no entry
 * there, and a page then shows an empty category name. The picture is a bare name such as 'drum',
 * with neither folder nor extension.
 */
export type SampleWish = [
  title: string,
  category: number,
  description: string,
  /** Without one the wish shows its owner. */
  picture?: string,
  more?: More,
];

/** What the neighbours need, by first name. */
export const wishes: Record<string, SampleWish[]> = {
  Lucía: [
    [
      'Cartulinas y témperas',
      6,
      'Para mi clase de infantil. Da igual que los botes estén empezados.',
    ],
    [
      'Regadera grande',
      10,
      'El huerto del cole crece y la que tenemos pierde agua.',
      undefined,
      { daysAgo: 70 },
    ],
    ['Tambor para niños', 4, 'Vamos a montar una banda. Pido perdón por adelantado.', 'drum'],
  ],
  Marcos: [
    ['Cómoda con cajones', 3, 'Tengo la ropa en cajas desde hace un mes. Puedo pasar a recogerla.'],
    ['Patinete para ir al trabajo', 1, 'Mi oficina está a veinte minutos andando.', 'scooter'],
    ['Batería de cocina', 3, 'Con dos sartenes y una olla me apaño.', 'stew-pot'],
  ],
  Ana: [
    ['Caballete de pintura', 7, 'El mío ha dicho basta después de quince años.'],
    ['Tarros de cristal', 3, 'Para los pinceles. Cuantos más, mejor.'],
  ],
  Rosa: [
    ['Retales de algodón', 7, 'Hago bolsas para el pan y las reparto por el mercado.'],
    ['Gafas de lupa', 13, 'Para enhebrar sin pelearme con la aguja.'],
  ],
  Olga: [
    ['Macetas de barro', 10, 'De cualquier tamaño, también desportilladas.', 'house-plant'],
    ['Sacos de tierra', 10, 'Me falta sustrato para los plantones de primavera.'],
  ],
  Sara: [
    ['Cortinas opacas', 3, 'Duermo de día y trabajo de noche. Son un asunto de salud.'],
    ['Libros de Elena Ferrante', 4, 'Me quedé a mitad de la saga.', 'novels'],
  ],
  Abel: [
    ['Tiradores antiguos', 7, 'Sueltos o en lote. Les encuentro mueble seguro.'],
    ['Sillas rotas', 3, 'Cuanto peor estén, más me divierto.', 'chair'],
  ],
  Paco: [['Calculadora de las grandes', 2, 'De las que imprimen tique. Manías de ferretero.']],
  Inés: [
    ['Juguetes para aprender a contar', 6, 'El mayor suma con los dedos y se le acaban.'],
    ['Trona plegable', 6, 'La pequeña empieza a comer y lo hace por todo el suelo.'],
    [
      'Disfraz de dragón, talla 6',
      6,
      'Función del cole dentro de tres semanas.',
      undefined,
      { urgent: true },
    ],
    ['Transportín para perro mediano', 11, 'Lo necesito para llevarlo al veterinario en metro.'],
  ],
  Omar: [
    ['Paneles de corcho', 7, 'Para insonorizar. Mis vecinos también lo desean.'],
    ['Atril', 4, 'Sujeto las partituras con una caja de cereales.'],
  ],
  Hugo: [
    ['Cajas de mudanza', 7, 'Las devuelvo dobladas dentro de un mes.', undefined, { urgent: true }],
    ['Diccionario de español', 4, 'Quiero entender los chistes.', 'school-books'],
  ],
  Nadia: [
    ['Lámpara de arquitecto', 3, 'Para dibujar de noche sin quedarme sin ojos.', 'table-lamp'],
    ['Cartón pluma', 7, 'Restos de maquetas. Uso hasta los trocitos.'],
    ['Regla de un metro', 7, 'De acero, a ser posible.'],
  ],
  Bruno: [
    ['Microscopio escolar', 2, 'El laboratorio del instituto tiene uno para treinta alumnos.'],
    ['Mapamundi', 4, 'Con que estén casi todos los países me vale.'],
  ],
  Gala: [
    ['Maniquí de costura', 7, 'Regulable, talla media.'],
    ['Botones sueltos', 7, 'Esa lata que todo el mundo tiene en casa. Esa.', 'sewing-box'],
  ],
  Dani: [
    ['Casco, talla M', 1, 'Prometí llevarlo siempre y lo perdí al día siguiente.'],
    ['Saco de dormir', 1, 'Me voy al Camino en mayo.'],
  ],
  Mara: [
    ['Fondos de tela', 7, 'Sábanas lisas o manteles grandes para hacer retratos.'],
    ['Rascador para gatos', 11, 'Ahora mismo el rascador es mi sofá.'],
  ],
  Ravi: [
    ['Fiambreras con tapa', 3, 'Reparto comida los viernes y siempre me faltan.'],
    ['Mortero de piedra', 3, 'El mío se quedó en Jaipur.'],
    ['Manos para repartir comida', 9, 'Los viernes de siete a nueve, en Lavapiés. Hay cena.'],
  ],
  Lin: [
    [
      'Relojes parados',
      7,
      'Los arreglo por gusto. Te lo devuelvo andando si quieres.',
      'mantel-clock',
    ],
    ['Tazas desparejadas', 3, 'Para las catas de té de la tienda.', 'teapot'],
  ],
  Iván: [
    ['Monitor de 24 pulgadas', 2, 'Trabajo desde casa con una pantalla diminuta.'],
    ['Teclado mecánico', 2, 'Vivo solo, el ruido no molesta a nadie.'],
    ['Bicicleta estática', 1, 'Para este año, de verdad.', 'bicycle'],
  ],
  Vera: [['Metrónomo', 4, 'De cuerda, con su péndulo.']],
  Max: [
    ['Conos y petos', 1, 'Entreno a un equipo de niñas y usamos botellas de agua.', 'football'],
    ['Secador de pelo', 13, 'Para el vestuario. Gracias de parte de quince cabezas mojadas.'],
  ],
  Teo: [['Traje para una entrevista', 5, 'Talla 50. Lo devuelvo con buenas noticias.']],
  Tito: [['Vitrina pequeña', 3, 'Para lo poco que me voy a quedar.']],
};
