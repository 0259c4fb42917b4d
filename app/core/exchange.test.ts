/*
 * Checks what stageOf tells each side of a request: its label, its progress and its buttons. The
 * table pairs statuses with roles, and buttonsOf flattens each button into its Spanish text and
 * the handler it calls, so a row fails when either changes. The last two tests cover a missing
 * status and the silent stages.
 */
import { getPercentageBar, type Role, stageOf } from './exchange';
import type { RequestStatus } from './records';
import { PRODUCT_REQUEST } from './statuses';
import { trans } from './texts/trans';

/**
 * Both sides read "Cancelar" once a request is accepted, so only the handler's name after the
 * colon tells their buttons apart.
 */
const buttonsOf = (status: RequestStatus, role: Role) =>
  stageOf(status).actions[role].map(({ text, does }) => `${trans(text)}: ${does}`);

const confirm = 'Confirmar entrega: onConfirmRequest';
const discard = 'Rechazar: onRejectRequest';
// Who gives the gift discards for a reason from a list, who asked for it cancels with a message.
const giverCancels = 'Cancelar: onRejectRequest';
const receiverCancels = 'Cancelar: onRejectTrateRequest';
const rate = 'Valorar: onRateRequest';

test.each<[RequestStatus, Role, string, number, string[]]>([
  ['offering', 'giver', 'Oferta', 25, ['Retirar: onRejectTrateRequest']],
  ['offering', 'receiver', 'Deseo formulado', 25, ['Solicitar: onBid', discard]],
  ['requested', 'giver', 'Solicitado', 25, ['Reservar: onAcceptRequest', discard]],
  ['requested', 'receiver', 'Solicitado', 25, [receiverCancels]],
  ['accepted', 'giver', 'Pendiente de entrega', 50, [confirm, giverCancels]],
  ['accepted', 'receiver', 'Pendiente de entrega', 50, [confirm, receiverCancels]],
  ['confirmed_by_giver', 'giver', 'Pendiente de valoración', 65, [rate]],
  ['confirmed_by_giver', 'receiver', 'Pendiente de entrega', 65, [confirm, receiverCancels]],
  ['confirmed_by_receiver', 'giver', 'Pendiente de entrega', 65, [confirm, giverCancels]],
  ['confirmed_by_receiver', 'receiver', 'Pendiente de valoración', 65, [rate]],
  ['delivered', 'giver', 'Pendiente de valoración', 75, [rate]],
  ['rated', 'receiver', 'Valorado', 90, []],
  ['completed', 'giver', 'Completado', 100, ['Ver valoración: onRateResult']],
  ['completed', 'receiver', 'Conseguido', 100, ['Ver valoración: onRateResult']],
  ['rejected', 'receiver', 'Rechazado', 2, []],
  ['cancelled', 'giver', 'Cancelado', 2, []],
  ['closed', 'receiver', 'Chat cerrado', 2, []],
])('%s, seen by the %s', (status, role, label, progress, buttons) => {
  expect(trans(stageOf(status).label[role])).toBe(label);
  expect(getPercentageBar(status)).toBe(`${progress}%`);
  // The order counts too: the buttons must come as the stage lists them.
  expect(buttonsOf(status, role)).toEqual(buttons);
});

test('a request without a status has ended, but can still be talked about', () => {
  const { label, progress, isSilent } = stageOf(undefined);
  expect([trans(label.giver), progress, isSilent]).toEqual(['Rechazado', 2, false]);
  // The bar doesn't follow the stage here: without a status it reaches 25%, while the stage's own
  // progress is 2.
  expect(getPercentageBar(undefined)).toBe('25%');
});

test('nothing can be written before an offer is taken up, nor after a refusal', () => {
  const silent = Object.values(PRODUCT_REQUEST).filter((status) => stageOf(status).isSilent);
  // "closed" is absent although it has ended as well: its stage sets no isSilent. The list follows
  // the order of the values in PRODUCT_REQUEST.
  expect(silent).toEqual(['offering', 'rejected', 'cancelled']);
});
