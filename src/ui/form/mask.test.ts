import { applyMask, CPF_MASK } from './mask';

const letter = /[A-Za-z]/;
const digit = /\d/;
const postcode = [letter, digit, letter, ' ', digit, letter, digit];

test.each([
  ['typed digits get their signs', CPF_MASK, '11144477735', '111.444.777-35'],
  ['a separator appears with the next digit, so that it can be deleted', CPF_MASK, '111.', '111'],
  ['what does not fit is left out', CPF_MASK, '1a1-1 4', '111.4'],
  ['what is too much is left out', CPF_MASK, '111.444.777-3599', '111.444.777-35'],
  ['a list of places', postcode, 'K1A0b1', 'K1A 0b1'],
  ['without a mask any text', undefined, 'a-1', 'a-1'],
])('%s', (_, mask, typed, masked) => {
  expect(applyMask(mask, typed)).toBe(masked);
});
