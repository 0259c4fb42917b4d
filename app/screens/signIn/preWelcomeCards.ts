/*
 * Turns cards into the layouts of the introduction's pages, one page for each card in the same
 * order. An empty list is replaced by three built-in samples, so there is something to show either
 * way. Each page gets a single red button, and all of them call the same onNext, which leaves it
 * to the caller to know which page is open.
 */
import type { ImageName } from '../../assets/images';
import type { InteractionLayout } from '../../core/dialogs/dialog';
import type { PreWelcomeCard } from '../../core/records';
import { trans } from '../../core/texts/trans';

/**
 * The flag tells a picture named in the application's own assets from one that a card brings
 * along; cards without it pass on undefined.
 */
type Card = PreWelcomeCard & { contentImageIsLocal?: boolean };

/**
 * The image and flag come after the spread, so they win over whatever the card holds. ImageName
 * lets the compiler reject a picture that isn't among the assets.
 */
const sample = (image: ImageName, card: Omit<Card, 'image'>): Card => ({
  ...card,
  image,
  contentImageIsLocal: true,
});
/** Shown while the back-end's own cards aren't there: a wish, a gift and a group. */
const samples = [
  sample('onboarding.bicycle', {
    message: 'Tadeo necesita esto:',
    title: 'Bicicleta para niño',
    description:
      'Me da igual su estado. Busco bicicleta para mi hijo de 7 años. Si puede ser del color de la foto sería perfecto.',
    label: trans('interactionUpdate.seeMore'),
  }),
  sample('onboarding.coffeeMaker', {
    message: 'Elvira R. regala esto:',
    title: 'Preciosa cafetera',
    description:
      'Con muy poco uso, en perfecto estado. Fue un regalo muy especial, pero ya no lo uso. Me hace ilusión que la siga usando otra persona.',
    label: trans('interactionUpdate.seeLittleMore'),
  }),
  sample('onboarding.musicBand', {
    message: 'Noelia acaba de unirse:',
    title: 'Grupo de Instrumentos musicales',
    description:
      'Intercambio  y regalo de instrumentos musicales y sus complementos que merece la pena que sigan sonando.',
    label: trans('interactionUpdate.seeEvenMore'),
  }),
];

/** The pages that introduce the application, each of which leads on with its button. */
export const preWelcomePages = (cards: Card[], onNext: () => void): InteractionLayout[] =>
  (cards.length ? cards : samples).map((card) => ({
    title: card.message,
    contentTitle: card.title,
    text: card.description,
    contentImage: card.image,
    contentImageIsLocal: card.contentImageIsLocal,
    buttons: [{ type: 'red', text: card.label, onPress: onNext }],
  }));
