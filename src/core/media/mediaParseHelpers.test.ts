/*
 * Checks currency conversion through a base currency, and the parsing of texts, pictures and media
 * given by language.
 */
import { parseImageByLang, parseMediaByLang, parseTextByLang, toUserCurrency } from './mediaParseHelpers';

// GBP to USD goes through EUR: 1000 × 1.2 / 0.5 = 2400. The multiplier counts once for each side
// that isn't the base, so 2 gives 4000 from EUR to USD, but 9600 from GBP to USD. Equal currencies
// need no rate.
it.each([
  ['EUR', 'USD', 1, 1000, 2000],
  ['USD', 'EUR', 1, 2000, 1000],
  ['GBP', 'USD', 1, 1000, 2400],
  ['EUR', 'USD', 2, 1000, 4000],
  ['GBP', 'USD', 2, 1000, 9600],
  ['CAD', 'CAD', 1, 1000, 1000],
])('converts %s to %s with the multiplier %d', (source, destination, multiplier, amount, expected) => {
  const rates = { USD: 0.5, GBP: 1.2 };
  expect(toUserCurrency({ amount, source, destination, base: 'EUR', multiplier, rates })).toBeCloseTo(expected);
});

// CAD is absent from the rates and OLD has a rate of 0. Both must give NaN, in either direction,
// not an amount of 0 or infinity.
it.each(['CAD', 'OLD'])('converts nothing from or to %s, which has no rate', (currency) => {
  const rates = { base: 'EUR', multiplier: 1, rates: { OLD: 0 } };
  expect(toUserCurrency({ ...rates, amount: 1000, source: 'EUR', destination: currency })).toBeNaN();
  expect(toUserCurrency({ ...rates, amount: 1000, source: currency, destination: 'EUR' })).toBeNaN();
});

it('keeps the languages of texts and pictures, and of media those that have some', () => {
  // Entities are decoded just once, so `&amp;lt;` becomes `&lt;` and not a bare `<`.
  expect(parseTextByLang({ en: 'A &amp;lt; B', de: null })).toEqual({ en: 'A &lt; B', de: '' });
  // A language with an empty picture stays, with an empty address and no avif or webp variants.
  expect(parseImageByLang({ en: '', de: 'a.png' }, '10x20', 'https://m')).toEqual({
    en: { original: '' },
    de: {
      original: 'https://m/media/n_thumbs/10x20/a.png',
      avif: 'https://m/media/n_thumbs/10x20/quality/50/format/avif/a.png',
      webp: 'https://m/media/n_thumbs/10x20/quality/50/format/webp/a.png',
    },
  });
  // Media differ: a language with an empty path is dropped.
  expect(parseMediaByLang({ en: '/a.mp4', de: '' }, 'https://m')).toEqual({ en: 'https://m/a.mp4' });
});
