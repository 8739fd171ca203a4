import phosphor from '@iconify-json/ph/icons.json';

/** The names in the footer: each with the icon beside its lettering. */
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

/** Two lines for what would be too small on one: they part at the blank next to the middle. */
function linesOf(name: string) {
  if (name.length < 10) return [name];
  const distance = (place: number) => Math.abs(place - name.length / 2);
  const [blank] = [...name.matchAll(/ /g)].map(({ index }) => index).sort((a, b) => distance(a) - distance(b));
  return blank ? [name.slice(0, blank), name.slice(blank + 1)] : [name];
}

/** A name in letters, with an emblem in the second colour, for icons that are wider than high. */
export function wordmark(name: string, emblem: string) {
  const lines = linesOf(name);
  const size = Math.min(26, 205 / Math.max(...lines.map(({ length }) => length)));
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
    wordmark(payment.name, `<g transform="scale(.172)">${body.replaceAll('currentColor', 'gray')}</g>`)
  );
}
