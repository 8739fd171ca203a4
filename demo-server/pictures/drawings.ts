import gameIcons from '@iconify-json/game-icons/icons.json';
import phosphor from '@iconify-json/ph/icons.json';
import { providers } from '../features/games/providers';
import { flags } from './flags';
import { paymentWordmark, slugOf, wordmark } from './wordmarks';

interface IconSet {
  icons: Record<string, { body: string } | undefined>;
}

const svg = (size: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size}" height="${size}">${body}</svg>`;

const emblem = (name: string) => (gameIcons as IconSet).icons[name]?.body;

/** Background colour and icon of each currency's coin. */
const coins: Record<string, [color: string, sign: string]> = {
  eur: ['#2f6fd0', 'currency-eur'],
  usd: ['#3a9d5d', 'currency-dollar'],
  gbp: ['#8a3fb5', 'currency-gbp'],
  cad: ['#c8353d', 'currency-dollar'],
  nzd: ['#1f8a9e', 'currency-dollar'],
  brl: ['#2b9a4b', 'currency-dollar-simple'],
  jpy: ['#c24a5c', 'currency-jpy'],
  btc: ['#f2932b', 'currency-btc'],
  eth: ['#6573d8', 'currency-eth'],
  usdt: ['#27a17c', 'coin-vertical'],
};

const flag = (language: string) => {
  const drawing = flags[language];
  return (
    drawing &&
    svg(24, `<clipPath id="c"><circle cx="12" cy="12" r="12"/></clipPath><g clip-path="url(#c)">${drawing}</g>`)
  );
};

/** The language code as an icon, for places that tint icons: a tinted flag would be a plain disc. */
const languageCode = (language: string) =>
  svg(
    24,
    `<rect x="1" y="4" width="22" height="16" rx="4" fill="none" stroke="#000" stroke-width="1.5"/><text x="12" y="15.8" fill="gray" text-anchor="middle" font-family="Roboto,Arial,sans-serif" font-weight="700" font-size="11">${language.slice(0, 2).toUpperCase()}</text>`,
  );

const coin = (currency: string) => {
  const [color, sign] = coins[currency] ?? [];
  const drawing = sign && (phosphor as IconSet).icons[`${sign}-bold`]?.body;
  return (
    drawing &&
    svg(
      24,
      `<circle cx="12" cy="12" r="12" fill="${color}"/><circle cx="12" cy="12" r="10.4" fill="none" stroke="#fff" stroke-opacity=".35"/>
       <g color="#fff" transform="translate(5 5) scale(.0547)">${drawing}</g>`,
    )
  );
};

const provider = (code: string) => {
  const drawing = emblem(providers.find((one) => one.code === code)?.emblem ?? '');
  // The shadow keeps it visible on a light cover.
  const shadow = `<g color="#000" opacity=".5" transform="translate(12 18)">${drawing}</g>`;
  return drawing && svg(512, `${shadow}<g color="#fff">${drawing}</g>`);
};

const providerWordmark = (slug: string) => {
  const one = providers.find(({ name }) => slugOf(name) === slug);
  const drawing = one && emblem(one.emblem);
  return drawing && wordmark(one.name, `<g transform="scale(.086)">${drawing.replaceAll('currentColor', 'gray')}</g>`);
};

/** Background colour of each social network's icon. */
const networks: Record<string, string> = {
  facebook: '#1877f2',
  google: '#4285f4',
  instagram: '#d6346f',
  telegram: '#2a9fd8',
  youtube: '#d8322a',
  x: '#5a606e',
};
const social = (network: string) => {
  const drawing = (phosphor as IconSet).icons[`${network}-logo-fill`]?.body;
  const color = networks[network];
  return (
    drawing &&
    color &&
    svg(
      32,
      `<circle cx="16" cy="16" r="16" fill="${color}"/><g color="#fff" transform="translate(7 7) scale(.0703)">${drawing}</g>`,
    )
  );
};

const ageLimit = svg(
  32,
  `<circle cx="16" cy="16" r="14.5" fill="none" stroke="#000" stroke-width="3"/><text x="16" y="20.5" fill="gray" text-anchor="middle" font-family="Roboto,Arial,sans-serif" font-weight="700" font-size="12">18+</text>`,
);

const spokes = (count: number, spoke: string) =>
  Array.from(
    { length: count },
    (_, index) => `<g transform="rotate(${(index * 360) / count} 128 128)">${spoke}</g>`,
  ).join('');

/** A roulette wheel, which the icon set lacks. */
const rouletteWheel = svg(
  256,
  `<circle cx="128" cy="128" r="96" fill="gray" opacity=".35"/>
   <g fill="currentColor">
     <path d="M128 24a104 104 0 1 0 0 208a104 104 0 1 0 0-208m0 16a88 88 0 1 1 0 176a88 88 0 1 1 0-176"/>
     <path d="M128 56a72 72 0 1 0 0 144a72 72 0 1 0 0-144m0 10a62 62 0 1 1 0 124a62 62 0 1 1 0-124"/>
     ${spokes(12, '<path d="M122 36h12v22h-12z"/>')}
     ${spokes(4, '<path d="M122 88h12v40h-12z"/><circle cx="128" cy="86" r="12"/>')}
     <circle cx="128" cy="128" r="18"/>
   </g>`,
);

const families: Record<string, (name: string) => string | undefined> = {
  flag,
  language: languageCode,
  currency: coin,
  provider,
  operator: providerWordmark,
  payment: paymentWordmark,
  social,
  age: () => ageLimit,
  roulette: () => rouletteWheel,
};

/**
 * Returns the SVG of a name such as "flag-de", "currency-btc" or "provider-kitsune". Other names are those of the
 * two-tone icons in the icon set. The app tints their gray parts in its secondary colour.
 */
export function drawingOf(name: string) {
  const [, family = '', rest = ''] = /^(\w+)-(.+)$/.exec(name) ?? [];
  const icon = (phosphor as IconSet).icons[`${name}-duotone`];
  return (
    families[family]?.(rest) ?? (icon && svg(256, icon.body.replaceAll('opacity=".2"', 'fill="gray" opacity=".35"')))
  );
}
