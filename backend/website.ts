import type { Fields } from './http';

interface Page {
  title: string;
  intro: string;
  /** A heading and its text each. */
  parts: [heading: string, text: string][];
  /** The label of a message box. */
  form?: string;
}

const pages: Record<string, Page> = {
  yorbel: {
    title: '¿Qué es Yorbel?',
    intro:
      'Yorbel es un barrio grande donde las cosas cambian de manos sin que nadie pague por ellas.',
    parts: [
      [
        'Regalar es fácil',
        'Haces una foto de lo que ya no usas, la publicas y eliges a quién se lo das.',
      ],
      [
        'Pedir también',
        'Si necesitas algo, lo pides o publicas un deseo. Seguro que alguien lo tiene guardado.',
      ],
      [
        'Todo suma',
        'Cada objeto que encuentra otra casa es uno menos que hay que fabricar, comprar y tirar.',
      ],
    ],
  },
  'como-funciona': {
    title: 'Cómo funciona Yorbel',
    intro: 'Del trastero a la casa de otra persona en cinco pasos.',
    parts: [
      ['1. Publica', 'Una buena foto, un nombre claro y el estado en que está.'],
      ['2. Elige', 'Mira los perfiles de quienes lo piden y reserva el regalo para quien quieras.'],
      ['3. Quedad', 'Acordad en el chat el lugar y la hora. Un sitio público siempre va bien.'],
      ['4. Confirmad', 'Cuando el regalo cambie de manos, confirmadlo los dos.'],
      [
        '5. Valorad',
        'Cuéntale al resto cómo ha ido. Quien regala gana llaves; quien recibe puede dar las gracias.',
      ],
    ],
  },
  'preguntas-frecuentes': {
    title: 'Preguntas frecuentes',
    intro: 'Lo que más nos preguntáis.',
    parts: [
      [
        '¿Qué son las llaves?',
        'Con una llave pides un regalo. Las consigues regalando e invitando a amigos, y cada semana recargamos tu saldo hasta tu nivel de karma.',
      ],
      [
        '¿Me devuelven la llave si no consigo el regalo?',
        'No. Por eso conviene pedir solo lo que de verdad necesitas.',
      ],
      [
        '¿Cuánto tiempo tengo para responder a una solicitud?',
        'Una semana. Después la solicitud caduca.',
      ],
      [
        '¿Se puede vender?',
        'No. Solo los perfiles profesionales pueden pedir una cantidad para cubrir sus gastos.',
      ],
      [
        'La otra persona no se ha presentado',
        'Escríbele primero por el chat. Si no responde, puedes denunciarlo desde el propio chat.',
      ],
    ],
  },
  'normas-de-convivencia': {
    title: 'Normas de convivencia',
    intro: 'Somos vecinos. Con esto basta para llevarnos bien.',
    parts: [
      ['Respeta', 'Trata a los demás como te gustaría que te trataran en tu puerta.'],
      ['Sé puntual', 'Si no puedes acudir a una entrega, avisa con tiempo.'],
      ['Di la verdad', 'Enseña los defectos de lo que regalas. Nadie quiere sorpresas.'],
      ['Pide con medida', 'Deja algo para el resto y regala tú también.'],
      [
        'Lo que no cabe aquí',
        'Armas, medicamentos, alcohol, tabaco, animales a cambio de dinero y cualquier cosa ilegal.',
      ],
    ],
  },
  'terminos-de-uso': {
    title: 'Términos de uso',
    intro: 'Las reglas del servicio, en pocas palabras.',
    parts: [
      ['Tu cuenta', 'Es personal. Necesitas ser mayor de edad y usar datos verdaderos.'],
      [
        'Los regalos',
        'Quien regala responde de que puede hacerlo y de describirlo bien. Yorbel pone en contacto, pero no interviene en la entrega.',
      ],
      [
        'Las llaves',
        'No son dinero. No se pueden canjear por euros ni se devuelven al cerrar la cuenta.',
      ],
      [
        'Compras y donaciones',
        'Se cobran a través de la tienda de tu teléfono, con sus condiciones y plazos de devolución.',
      ],
      ['Si algo va mal', 'Podemos retirar contenidos o cerrar cuentas que incumplan las normas.'],
    ],
  },
  'politica-de-privacidad': {
    title: 'Política de privacidad',
    intro: 'Qué sabemos de ti, para qué lo usamos y cómo puedes cambiarlo.',
    parts: [
      [
        'Lo que guardamos',
        'Tu nombre, tu correo, tu dirección y lo que publicas y escribes en Yorbel.',
      ],
      [
        'Lo que ven los demás',
        'Tu nombre, tu foto, tu historial y la zona en la que vives. Nunca tu dirección exacta ni tu correo.',
      ],
      [
        'Tus derechos',
        'Puedes ver, corregir y borrar tus datos cuando quieras desde tu perfil o escribiéndonos.',
      ],
      ['Terceros', 'No vendemos tus datos. Solo los tratan quienes nos ayudan a dar el servicio.'],
    ],
  },
  contacto: {
    title: 'Contacta con nosotros',
    intro: 'Cuéntanos qué necesitas y te respondemos por correo en uno o dos días.',
    parts: [],
    form: '¿En qué podemos ayudarte?',
  },
  feedback: {
    title: 'Tu opinión sobre la app',
    intro: 'Lo que te gusta, lo que te falta y lo que cambiarías. Lo leemos todo.',
    parts: [],
    form: '¿Qué te parece Yorbel?',
  },
  'lista-de-espera': {
    title: 'Lista de espera',
    intro: 'Abrimos una zona nueva cuando se apuntan cien vecinos.',
    parts: [
      ['Cómo acelerar', 'Pásale esta página a la gente de tu barrio. Cuantos más, antes llegamos.'],
    ],
    form: '¿En qué barrio o pueblo vives?',
  },
  'taller-abel': {
    title: 'Taller Abel',
    intro: 'Muebles con otra vida por delante, en el corazón de Arganzuela.',
    parts: [
      ['Restauramos', 'Sillas que cojean, mesas rayadas y cajones que no cierran.'],
      ['Regalamos', 'Lo que terminamos y no cabe en el taller lo encontrarás en Yorbel.'],
    ],
  },
  'blog/karma': {
    title: 'Cómo subir tu karma',
    intro: 'El karma cuenta lo que aportas al barrio. Va del 0 al 10 y se gana regalando.',
    parts: [
      [
        'Para qué sirve',
        'Cada semana recargamos tus llaves hasta tu nivel. Y quien regala suele fijarse en él.',
      ],
      ['Cómo sube', 'Regala a gente distinta, invita a tus amigos y completa tu perfil.'],
      [
        'Cómo baja',
        'Pedir mucho más de lo que das, o recibir denuncias, cambia el color de tu contribución.',
      ],
    ],
  },
  'blog/envios': {
    title: 'Envíos entre vecinos',
    intro: 'Si vivís lejos, un mensajero puede llevar el regalo de una puerta a otra.',
    parts: [
      ['Quién lo pide', 'Quien recibe el regalo, desde el chat, cuando ya está reservado.'],
      ['Quién lo paga', 'Quien lo recibe. El precio depende del tamaño y del peso.'],
      ['Qué pasa después', 'Os escribimos a los dos para acordar la recogida y la entrega.'],
    ],
  },
};

const safe = (text: unknown) =>
  String(text ?? '').replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const style = `
:root { color: #333; font: 17px/1.55 system-ui, sans-serif; }
body { margin: 0 auto; max-width: 40rem; padding: 1.25rem 1.25rem 4rem; }
header img { height: 1.75rem; margin: .5rem 0 1.5rem; }
h1 { font-size: 1.7rem; line-height: 1.2; margin: 0 0 .75rem; text-wrap: balance; }
h2 { font-size: 1.1rem; margin: 1.75rem 0 .25rem; }
p { margin: 0; }
.intro { color: #666; font-size: 1.1rem; }
label { display: block; font-weight: 600; margin: 1.5rem 0 .4rem; }
input, textarea { border: 1px solid #ccc; border-radius: 8px; box-sizing: border-box; font: inherit; padding: .7rem; width: 100%; }
textarea { min-height: 9rem; resize: vertical; }
:focus-visible { outline: 2px solid #f93045; outline-offset: 1px; }
button { background: #f93045; border: 0; border-radius: 24px; color: #fff; font: 600 1rem system-ui; margin-top: 1.5rem; min-height: 48px; width: 100%; }
`;

const layout = (title: string, content: string, isInApp: boolean) => `<!doctype html>
<html lang="es">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${safe(title)} · Yorbel</title>
<style>${style}</style>
${isInApp ? '' : '<header><img src="/web/assets/wordmark.svg" alt="Yorbel"></header>'}
<main><h1>${safe(title)}</h1>
${content}</main>
</html>`;

const formOf = (label: string, { name, email }: Fields) => `<form method="post">
<label for="name">Tu nombre</label>
<input id="name" name="name" autocomplete="name" value="${safe(name)}" required>
<label for="email">Tu correo</label>
<input id="email" name="email" type="email" autocomplete="email" value="${safe(email)}" required>
<label for="message">${safe(label)}</label>
<textarea id="message" name="message" required></textarea>
<button>Enviar</button></form>`;

/** A page of the website as HTML. Within the application it has no header of its own. */
export function websitePage(path: string, query: Fields, isSent: boolean): string | undefined {
  const page = pages[path.replace(/\/$/, '')];
  if (!page) return undefined;
  const isInApp = query.fromApp === 'true';
  if (isSent) {
    const thanks = '<p class="intro">Hemos recibido tu mensaje. Te escribiremos pronto.</p>';
    return layout('¡Gracias!', thanks, isInApp);
  }
  const parts = page.parts.map(([heading, text]) => `<h2>${heading}</h2>\n<p>${text}</p>`);
  const form = page.form ? formOf(page.form, query) : '';
  const intro = `<p class="intro">${page.intro}</p>`;
  return layout(page.title, [intro, ...parts, form].join('\n'), isInApp);
}
