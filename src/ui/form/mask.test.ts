/*
 * Compares the output of `applyMask` with the expected text for string masks, a list mask and no
 * mask.
 */
import { applyMask, CPF_MASK } from './mask';

const letter = /[A-Za-z]/;
const digit = /\d/;
/**
 * For "K1 0b1" the space is dropped first, then "0" meets the third position, a letter, so the
 * rest stays unformatted: "K10b1".
 */
const postcode = [letter, digit, letter, ' ', digit, letter, digit];

test.each([
  ['adds the separators to typed digits', CPF_MASK, '11144477735', '111.444.777-35'],
  ['adds a separator only before the next digit, so that it can be deleted', CPF_MASK, '111.', '111'],
  ['removes invalid characters', CPF_MASK, '1a1-1 4', '111.4'],
  ['removes surplus characters', CPF_MASK, '111.444.777-3599', '111.444.777-35'],
  ['supports a mask as a list', postcode, 'K1A0b1', 'K1A 0b1'],
  ['keeps what follows a deleted character', postcode, 'K1 0b1', 'K10b1'],
  ['keeps any text without a mask', undefined, 'a-1', 'a-1'],
])('%s', (_, mask, typed, masked) => {
  expect(applyMask(mask, typed)).toBe(masked);
});
