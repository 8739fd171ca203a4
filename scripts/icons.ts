/** Generates the app's icon set, `src/ui/icon/drawings.ts`, from the table below: `npx tsx scripts/icons.ts`. */
import { writeFileSync } from 'node:fs';
import { icons } from '@iconify-json/ph';

/**
 * Icons by our name and the package's. Small glyphs are bold or filled, icons of pages and things have two tones. "="
 * reuses the paths of another icon.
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

  // Filled icons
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

  // Pages and things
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
} as const;

/** Icons that the package lacks: an "i" without a circle, since it is shown on a disc. */
const ownIcons = {
  information: ['M128 44a20 20 0 1 1 0 40a20 20 0 0 1 0-40M112 112a16 16 0 0 1 32 0v88a16 16 0 0 1-32 0Z'],
};

/** Number of parameters of each SVG path command. */
const parameterCounts: Record<string, number> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/**
 * Rounds a path to whole numbers, which isn't visible on a grid of 256. Absolute positions are rounded, so that the
 * errors of relative commands don't add up.
 */
function round(path: string) {
  let start = [0, 0];
  let at = [0, 0];
  return path.replace(/([a-z])([^a-z]*)/gi, (_, command: string, text: string) => {
    const kind = command.toLowerCase();
    const isRelative = command === kind;
    const values = (text.match(/-?(\d*\.\d+|\d+)/g) ?? []).map(Number);
    const rounded: number[] = [];
    for (let from = 0; from < values.length; from += parameterCounts[kind] ?? 1) {
      const origin = isRelative ? at : [0, 0];
      const shown = origin.map(Math.round);
      const end = [...at];
      for (const [index, value] of values.slice(from, from + (parameterCounts[kind] ?? 1)).entries()) {
        // An arc has five parameters before its end point.
        const axis = kind === 'v' ? 1 : kind === 'a' ? index - 5 : index % 2;
        if (axis < 0) {
          rounded.push(Math.round(value));
          continue;
        }
        end[axis] = (origin[axis] ?? 0) + value;
        rounded.push(Math.round(end[axis]) - (shown[axis] ?? 0));
      }
      at = end;
      if (kind === 'm' && from === 0) start = at;
    }
    if (kind === 'z') at = start;
    return command + rounded.join(' ').replaceAll(' -', '-');
  });
}

/** Returns the paths of an icon, the one with less opacity last. */
function pathsOf(iconName: string): string[] {
  const icon = icons.icons[iconName];
  if (!icon) throw new Error(`There is no icon "${iconName}"`);
  const paths = [...icon.body.matchAll(/<path [^>]*>/g)].map(([path]) => path);
  if (!paths.length || paths.length > 2) throw new Error(`"${iconName}" doesn't consist of one or two paths`);
  return paths
    .sort((a, b) => Number(a.includes('opacity')) - Number(b.includes('opacity')))
    .map((path) => round(/ d="([^"]+)"/.exec(path)?.[1] ?? ''));
}

const drawings: Record<string, string[] | string> = { ...ownIcons };
for (const [name, drawing] of Object.entries(table)) {
  drawings[name] = drawing.startsWith('=') ? drawing : pathsOf(drawing);
}

const lines = Object.entries(drawings)
  .map(([name, drawing]) => {
    const paths = typeof drawing === 'string' ? drawings[drawing.slice(1)] : drawing;
    return {
      name: /-/.test(name) ? `'${name}'` : name,
      paths: (paths as string[]).map((path) => `'${path}'`).join(', '),
    };
  })
  // Sorted by path: equal paths next to each other compress better.
  .sort((a, b) => a.paths.localeCompare(b.paths))
  .map(({ name, paths }) => `  ${name}: [${paths}],`);

writeFileSync(
  new URL('../src/ui/icon/drawings.ts', import.meta.url),
  `// Generated by scripts/icons.ts. Paths on a grid of 256 x 256; the optional second one is drawn with less opacity.
// biome-ignore format: one line for each icon
export const drawings = {
${lines.join('\n')}
} satisfies Record<string, string[]>;
`,
);
