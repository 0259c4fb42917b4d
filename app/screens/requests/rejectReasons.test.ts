import {
  type Choice,
  isTicked,
  type RejectStep,
  rejectionOf,
  rejectSteps,
  withoutReason,
} from './rejectReasons';

const { first = [], others = [], unconvinced = [] } = rejectSteps.request;
const choice = (choices: Choice[], at: number) => choices[at] as Choice;
const given = choice(first, 1);
const karma = choice(unconvinced, 0);
const nothing = choice(others, 2);

test.each([
  [{ text: '' }, undefined],
  [{ reason: given, text: '' }, ['Ya lo regalé', true, false]],
  [
    { reason: karma, text: '' },
    [
      'Lucía no está convencido. Mejora tu karma para tener más opciones la próxima vez.',
      false,
      true,
    ],
  ],
  [{ reason: nothing, text: '' }, ['Lucía ha cancelado tu solicitud.', false, true]],
  [{ text: 'Lo siento, es para mi hermana' }, ['Lo siento, es para mi hermana', false, false]],
  [withoutReason({ reason: given, text: '' }), ['Lucía ha cancelado tu solicitud.', true, true]],
  [
    { reason: rejectSteps.offer.first?.[1], text: '' },
    ['La ubicación: está demasiado lejos', false, false],
  ],
])('%o tells %o', (answer, told) => {
  const rejection = rejectionOf(answer, 'Lucía');
  expect(rejection && [rejection.message, rejection.alreadyGiven, rejection.system]).toEqual(told);
});

const opened = (answer: Parameters<typeof isTicked>[1]) =>
  first.filter((row) => isTicked(row, answer, 'request')).map(({ opens }) => opens ?? 'given');

test.each<[Parameters<typeof isTicked>[1], (RejectStep | 'given')[]]>([
  [{ text: '' }, []],
  [{ text: 'Hola' }, ['message']],
  [{ reason: given, text: '' }, ['given']],
  [{ reason: karma, text: '' }, ['unconvinced']],
  [{ reason: nothing, text: '' }, ['others']],
])('after %o the first step has %o ticked', (answer, rows) => {
  expect(opened(answer)).toEqual(rows);
});
