import phosphor from '@iconify-json/ph/icons.json';

/** The payment methods in the footer, with the icons of their wordmarks. */
export const payments = [
  { name: 'Nordpay', icon: 'snowflake' },
  { name: 'Quickbank', icon: 'bank' },
  { name: 'Cardiva', icon: 'credit-card' },
  { name: 'Purse', icon: 'wallet' },
  { name: 'Bitlane', icon: 'currency-btc' },
  { name: 'Etherway', icon: 'currency-eth' },
  { name: 'Pixela', icon: 'qr-code' },
  { name: 'Vouch', icon: 'ticket' },
  { name: 'Paygate', icon: 'shield-check' },
  { name: 'Tapcash', icon: 'hand-tap' },
];

export const slugOf = (name: string) => name.toLowerCase().replace(/\W+/g, '-');

/** Splits long names into two lines, at the space closest to the middle. */
function splitLines(name: string) {
  if (name.length < 10) return [name];
  const distance = (index: number) => Math.abs(index - name.length / 2);
  const [space] = [...name.matchAll(/ /g)].map(({ index }) => index).sort((a, b) => distance(a) - distance(b));
  return space ? [name.slice(0, space), name.slice(space + 1)] : [name];
}

/** Text size at which each payment method's name fits. */
const PAYMENT_SIZE = 22;

/**
 * Returns the SVG of a name with an emblem beside it. The emblem is gray, which the app tints in its secondary colour.
 */
export function wordmark(name: string, emblem: string, maxSize = 26) {
  const lines = splitLines(name);
  const size = Math.min(maxSize, 205 / Math.max(...lines.map(({ length }) => length)));
  const first = 30 + size * (0.35 - (lines.length - 1) / 2);
  const style = `fill="#000" font-family="Roboto,Arial,sans-serif" font-weight="700" font-size="${size}"`;
  const texts = lines.map(
    (line, index) => `<text x="62" y="${first + index * size}" ${style}>${line.replace('&', '&amp;')}</text>`,
  );
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 190 60">${texts.join('')}` +
    `<g fill="gray" transform="translate(8 8)">${emblem}</g></svg>`
  );
}

export function paymentWordmark(slug: string) {
  const payment = payments.find(({ name }) => slugOf(name) === slug);
  const body = payment && phosphor.icons[`${payment.icon}-fill` as keyof typeof phosphor.icons]?.body;
  return (
    payment &&
    body &&
    wordmark(payment.name, `<g transform="scale(.172)">${body.replaceAll('currentColor', 'gray')}</g>`, PAYMENT_SIZE)
  );
}
