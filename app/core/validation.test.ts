import { emailRule, isNumber, nameRule, passwordRule, requiredRule } from './validation';

test.each([
  [requiredRule, '', /necesario/],
  [requiredRule, undefined, /necesario/],
  [requiredRule, '0', undefined],
  [nameRule, '  ', /necesario/],
  [nameRule, ' Ana ', undefined],
  [passwordRule, 'abc', /6 caracteres/],
  [passwordRule, 'abcdef!', /letras y números/],
  [passwordRule, 'niño12', undefined],
  [emailRule, 'ana.ruiz+yorbel@correo.example.es', undefined],
  [emailRule, 'ana@correo', /email/],
  [emailRule, 'ana ruiz@correo.es', /email/],
  [emailRule, 'ana@correo..es', /email/],
  [emailRule, '', /email/],
])('%p of %p', (rule, value, message) => {
  expect(rule(value) ?? '').toMatch(message ?? /^$/);
});

test('a number is digits and nothing else', () => {
  expect(['007', 12].every(isNumber)).toBe(true);
  expect(['', '1.5', '-1', ' 1', null].some(isNumber)).toBe(false);
});
