/** Writes the app's icon set, `src/ui/icon/drawings.ts`, from the table below: `npx tsx scripts/icons.ts`. */
import { writeFileSync } from 'node:fs';
import { icons } from '@iconify-json/ph';

/**
 * Our name and the drawing's: glyphs that are drawn small are bold or filled, those that stand for a place or a thing
 * have two tones. "=" repeats another name's drawing.
 */
const table = {
  // Glyphs
  'arrow-1': 'arrow-left-bold',
  'arrow-2': 'caret-left-bold',
  'arrow-3': 'arrow-right-bold',
  'arrow-round': 'caret-right-bold',
  'arrow-two': 'arrows-left-right-bold',
  'arrow-up': 'arrow-up-bold',
  calendar: 'calendar-blank-bold',
  captcha: 'arrows-clockwise-bold',
  checkmark: 'check-bold',
  clock: 'clock-bold',
  close: 'x-bold',
  confirm: '=checkmark',
  copy: 'copy-bold',
  cross: '=close',
  'crossed-out-eye': 'eye-slash-bold',
  'device-desktop': 'desktop-bold',
  'device-mobile': 'device-mobile-bold',
  dot: 'circle-fill',
  external: 'arrow-square-out-bold',
  eye: 'eye-bold',
  file: 'file-text-bold',
  filters: 'sliders-horizontal-bold',
  menu: 'list-bold',
  'min-coefficient': 'trend-up-bold',
  minus: 'minus-bold',
  plus: 'plus-bold',
  randomize: 'shuffle-bold',
  refresh: 'arrow-clockwise-bold',
  search: 'magnifying-glass-bold',
  'sign-up': 'pencil-simple-bold',
  small: 'exclamation-mark-bold',
  trash: 'trash-bold',

  // Filled signs
  'achievements-simple': 'ranking-fill',
  'checkmark-error': 'x-circle-fill',
  'checkmark-success': 'check-circle-fill',
  'checkmark-verify': 'check-circle-bold',
  coin: 'coins-fill',
  email: 'envelope-simple-fill',
  favourite: 'heart-fill',
  flag: 'flag-checkered-fill',
  gift: 'gift-fill',
  lightning: 'lightning-fill',
  pending: 'clock-fill',
  phone: 'phone-fill',
  'place-1': 'number-circle-one-fill',
  'place-2': 'number-circle-two-fill',
  'place-3': 'number-circle-three-fill',
  'place-4': 'number-circle-four-fill',
  'place-5': 'number-circle-five-fill',
  'place-6': 'number-circle-six-fill',
  'place-7': 'number-circle-seven-fill',
  'place-8': 'number-circle-eight-fill',
  'place-9': 'number-circle-nine-fill',
  players: 'users-fill',
  present: '=gift',
  question: 'question-fill',
  star: 'star-fill',
  user: 'user-fill',
  'your-place': 'map-pin-fill',

  // Places and things
  'achievements-promotions': 'medal-duotone',
  'all-promo': 'confetti-duotone',
  'all-promo-sport': '=sport',
  balance: 'wallet-duotone',
  bet: 'poker-chip-duotone',
  'bonus-active': 'sparkle-duotone',
  camera: 'camera-duotone',
  'cashier-and-calculator': 'calculator-duotone',
  casino: 'cherries-duotone',
  chat: 'chats-circle-duotone',
  check: 'list-checks-duotone',
  contests: 'flag-checkered-duotone',
  'currency-settings': 'coins-duotone',
  deposit: '=balance',
  'error-boundary-icon': 'smiley-x-eyes-duotone',
  'event-stream': 'broadcast-duotone',
  'free-money': 'money-wavy-duotone',
  friend: 'handshake-duotone',
  gallery: 'images-duotone',
  'games-month': 'crown-duotone',
  history: 'clock-counter-clockwise-duotone',
  home: 'house-duotone',
  jackpot: 'treasure-chest-duotone',
  language: 'globe-simple-duotone',
  limits: 'gauge-duotone',
  livedealers: 'spade-duotone',
  lock: 'lock-key-duotone',
  lottery: 'ticket-duotone',
  'my-promotions': '=games-month',
  new: 'rocket-launch-duotone',
  notifications: 'bell-duotone',
  'pending-payout-pass': 'hand-withdraw-duotone',
  'pending-payout-requests': 'receipt-duotone',
  'personal-info': 'user-circle-duotone',
  popular: 'fire-duotone',
  primary: '=achievements-promotions',
  privacy: 'fingerprint-duotone',
  prize: '=jackpot',
  promo: 'gift-duotone',
  'promotions-bonus-code': 'seal-percent-duotone',
  'promotions-shop': 'storefront-duotone',
  'search-big': 'magnifying-glass-duotone',
  security: 'shield-check-duotone',
  settings: 'gear-six-duotone',
  'sign-in': 'sign-in-duotone',
  'sign-out': 'sign-out-duotone',
  slots: 'cherries-duotone',
  sport: 'soccer-ball-duotone',
  support: 'headset-duotone',
  ticket: '=lottery',
  tournament: 'trophy-duotone',
  trading: 'chart-line-up-duotone',
  verification: 'identification-card-duotone',
  'wifi-off': 'wifi-slash-duotone',
} as const;

/** What the package lacks: an "i" without a ring, since it stands in a disc. */
const drawnHere = {
  information: ['M128 44a20 20 0 1 1 0 40a20 20 0 0 1 0-40M112 112a16 16 0 0 1 32 0v88a16 16 0 0 1-32 0Z'],
};

/** A tenth of a unit is invisible on a grid of 256. */
function round(path: string) {
  return path.replace(/\d*\.\d+(?=(\.?))/g, (number, next: string) => {
    const rounded = String(Number(Number(number).toFixed(1))).replace(/^0\./, '.');
    // "1.98.5" are two numbers, which "2.5" would not be.
    return next && !rounded.includes('.') ? `${rounded} ` : rounded;
  });
}

/** The paths of a drawing, the fainter tone last. */
function pathsOf(drawing: string): string[] {
  const icon = icons.icons[drawing];
  if (!icon) throw new Error(`There is no drawing "${drawing}"`);
  const paths = [...icon.body.matchAll(/<path [^>]*>/g)].map(([path]) => path);
  if (!paths.length || paths.length > 2) throw new Error(`"${drawing}" is not made of one or two paths`);
  return paths
    .sort((a, b) => Number(a.includes('opacity')) - Number(b.includes('opacity')))
    .map((path) => round(/ d="([^"]+)"/.exec(path)?.[1] ?? ''));
}

const drawings: Record<string, string[] | string> = { ...drawnHere };
for (const [name, drawing] of Object.entries(table)) {
  drawings[name] = drawing.startsWith('=') ? drawing : pathsOf(drawing);
}

const lines = Object.keys(drawings)
  .sort()
  .map((name) => {
    const drawing = drawings[name];
    const value = typeof drawing === 'string' ? drawings[drawing.slice(1)] : drawing;
    return `  ${/-/.test(name) ? `'${name}'` : name}: [${(value as string[]).map((path) => `'${path}'`).join(', ')}],`;
  });

writeFileSync(
  new URL('../src/ui/icon/drawings.ts', import.meta.url),
  `// Written by scripts/icons.ts. On a grid of 256; a second path is the fainter tone.
// biome-ignore format: one line for each icon
export const drawings = {
${lines.join('\n')}
} satisfies Record<string, string[]>;
`,
);
