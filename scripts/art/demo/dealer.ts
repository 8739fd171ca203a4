/*
 * Draws a dealer's portrait as SVG markup without an enclosing `svg` element. A compact text table
 * is parsed once, on load, into a record of faces by name; `dealer` looks up a face there and
 * combines it with haircut paths and the cloth colour. Details missing from the table, such as eye
 * colour and beard, come from a generator seeded with the name, so they belong to the name and not
 * to the table the dealer sits at.
 */
import { seededRandom } from '../../../demo-server/seededRandom';

interface Face {
  /**
   * The three tones run from left to right across the face, so the light appears to come from the
   * left.
   */
  skin: [light: string, body: string, shade: string];
  hair: string;
  /**
   * Also the key into `cuts`, so a new haircut needs its paths there before an entry can use it.
   */
  cut: keyof typeof cuts;
  isMan: boolean;
}

/**
 * The keys are the words used in the second column of `list`.
 */
const skins: Record<string, Face['skin']> = {
  fair: ['#ffe3d0', '#f6c9ab', '#d99a7a'],
  warm: ['#f8d2a8', '#e8b486', '#bf8256'],
  tan: ['#e3ac78', '#c98c58', '#986038'],
  brown: ['#b97e54', '#96603c', '#683e24'],
  deep: ['#8d5c40', '#6c422c', '#46281a'],
};

/** Look of each dealer: skin, hair and haircut. "*" marks men. */
const list = `
  Amélie fair #5a2e18 bun | Luca* warm #2a1810 swept | Greta fair #d9a952 bob | Inés warm #2c1610 long | Thiago* tan #1c110c curly
  Noor tan #1e1210 wavy | Viktor* fair #6b4a2c short | Priya brown #140c0a long | Lukas* fair #b98644 swept | Sofia warm #3c2014 wavy
  Marcus* deep #120c0a short | Jonas* fair #8a5c30 swept | Carmen warm #1c0f0a bun | Chloe fair #c2602c long | Henrik* fair #cfc6bc short
  Mai warm #15100f bob | Beatriz tan #3a2012 curls | Omar* brown #140d0b short | Freya fair #ecc878 long | Mei fair #15100f bun
  Haruka fair #241612 bob | Daniel* warm #3a2416 curly | Wei* fair #14100e swept | Kenji* fair #181210 short | Ana warm #6a3418 wavy
  Suda tan #140f0d bun | Oscar* fair #c06a30 curly | Bianca warm #8a1c2c wavy | Felix* fair #4a3020 swept | Zara deep #140c0a curls
  Hannah fair #e0b060 bun | Ruby fair #b8302c bob | Mateo* tan #1e120c swept | Jack* fair #6a4020 short | Astrid fair #f0d290 bun
  Elias* warm #2c1a10 curly | Linh warm #16100e long | Ren* fair #1a1412 swept | Anjali brown #160d0b wavy | Leon* deep #0f0a08 curly
  Callum* fair #9a4a20 short | Xin fair #17110f wavy`;

/**
 * Entries are separated by bars or line breaks. The text starts with a line break, which yields an
 * empty first entry that is dropped below. Names must be unique, as a later entry would replace an
 * earlier one.
 */
const faces: Record<string, Face> = Object.fromEntries(
  list.split(/[|\n]/).flatMap((entry) => {
    // The columns are split at single spaces, so a name can't contain one and columns can't be
    // padded. `Name* warm #2a1810 swept` gives a man with the warm skin, that hair colour and the
    // swept cut.
    const [name, skin = '', hair = '', cut] = entry.trim().split(' ');
    if (!name) return [];
    // The cast switches off type checking here, so a misspelt skin or haircut isn't reported by
    // the compiler.
    const face = { skin: skins[skin], hair, cut, isMan: name.endsWith('*') } as Face;
    // The star is removed from the key, so callers pass the plain name, including any accents.
    return [[name.replace('*', ''), face]];
  }),
);

/** Paths of each haircut, behind and in front of the head. The face is 68 x 88, centred at the origin. */
const cuts = {
  short: ['', 'M-37 -4C-42-46-22-58 2-58S44-44 37-4C34-18 32-26 26-32 8-26-14-26-28-32-32-24-34-16-37-4Z'],
  swept: ['', 'M-37 -2C-44-44-26-62 6-62 36-62 46-34 37-2 34-18 32-22 28-28 12-24-8-28-20-40-22-28-32-22-37-2Z'],
  curly: [
    '',
    'M-38 0c-9-8-6-20-2-24-4-12 6-22 14-22 2-12 18-14 26-10 10-8 24-2 26 8 10 2 16 14 12 24 6 8 4 18-1 24-2-14-6-22-12-28-14 6-36 6-50 0-6 6-10 16-13 28Z',
  ],
  bun: [
    'M-40 6C-44-46-22-58 0-58s44 12 40 64l-8 20h-64zM-19-64a19 17 0 1 0 38 0 19 17 0 1 0-38 0Z',
    'M-37 4C-42-44-18-54 0-54S42-44 37 4C32-22 20-36 2-40-16-36-32-22-37 4Z',
  ],
  bob: [
    'M-46 34C-54-46-28-62 0-62S54-46 46 34C38 46 24 44 18 34h-36c-6 10-20 12-28 0Z',
    'M-37 6C-42-40-24-54 0-54S42-40 37 6C34-12 32-20 28-26-2-20-22-24-30-28-34-18-35-8-37 6Z',
  ],
  long: [
    'M-44 96C-60 40-54-62 0-62S60 40 44 96C30 104 18 92 16 60h-32c-2 32-14 44-28 36Z',
    'M-37 8C-42-42-18-54 2-54S42-42 37 8C32-18 20-34-4-44-16-32-32-20-37 8Z',
  ],
  wavy: [
    'M-48 92c-14-14-2-26-8-42s2-24-2-40C-58-40-34-62 0-62s58 22 58 72c-4 16 4 24-2 40s6 28-8 42c-12 8-28 0-30-30h-36c-2 30-18 38-30 30Z',
    'M-37 8C-44-40-22-56 4-56 30-56 42-36 37 8 34-16 24-30 14-42-4-26-30-26-37 8Z',
  ],
  curls: [
    'M-50 44c-12-6-12-20-6-28-10-10-6-26 2-32-4-16 8-28 20-30 6-14 24-18 34-14 12-4 28 0 34 14 12 2 24 14 20 30 8 6 12 22 2 32 6 8 6 22-6 28-8 12-26 12-32 0h-36c-6 12-24 12-32 0Z',
    'M-37 6c-6-12-4-22 0-28 0-14 12-24 22-24 8-8 24-8 30 0 14 0 22 12 22 24 4 6 6 16 0 28-2-14-6-24-14-30-14 6-32 6-46 0-8 6-12 16-14 30Z',
  ],
} as const;

/** A dealer from the chest up, dressed in the table's colour. The face is centred at the origin. */
export function dealer(name: string, cloth: string) {
  // The lookup is exact, and an unlisted name stops the drawing with an error rather than giving a
  // default face.
  const face = faces[name];
  if (!face) throw new Error(`No face for ${name}`);
  const { skin, hair, cut, isMan } = face;
  // The back path is painted before the neck and face, the front path after them. Short cuts have
  // an empty back path, which paints nothing.
  const [back, front] = cuts[cut];
  const [light, body, shade] = skin;
  // The draws below happen in a fixed order: lips, iris, beard. Adding or moving one changes the
  // looks of existing dealers.
  const random = seededRandom(name);
  // Men get the skin's shade as lip colour and use no random number, so their first draw decides
  // the iris instead.
  const lips = isMan ? shade : (['#c4354a', '#b8443c', '#d0506a'][Math.floor(random() * 3)] as string);
  // Only fair skin can have any of the four eye colours; for the others the index is always 0, the
  // first brown. Fair skin is recognised by its body colour, so changing that colour in `skins`
  // requires the same change here.
  const iris = ['#5a3a20', '#3f6a8a', '#4a6a3a', '#2c1c14'][
    Math.floor(random() * (body === '#f6c9ab' ? 4 : 1))
  ] as string;
  // About half of the men get a beard. `isMan` is tested first, so women take no number for it.
  const hasBeard = isMan && random() > 0.5;
  // Draws an eye around a given x: white, iris, pupil, highlight and upper lid. The highlight is
  // shifted to the right in both eyes instead of being mirrored, as a single light source would
  // show it.
  const eye = (x: number) => `
    <path fill="#fff" d="M${x - 10} -3q10-9 20 0-10 7-20 0z"/><circle cx="${x}" cy="-4" r="4.4" fill="${iris}"/><circle cx="${x}" cy="-4" r="2" fill="#120a08"/><circle cx="${x + 1.6}" cy="-5.6" r="1.2" fill="#fff"/>
    <path fill="none" stroke="#2a1612" stroke-width="${isMan ? 2 : 3}" stroke-linecap="round" d="M${x - 10.5} -3q10-9.500 21 0"/>`;
  // Brows share the hair colour and are thicker for men.
  const brow = `fill="none" stroke="${hair}" stroke-width="${isMan ? 4.6 : 3}" stroke-linecap="round"`;

  // Order matters, as later shapes cover earlier ones: back hair, neck, clothes, ears, face, beard
  // or blush, features and finally the front hair. Clothes are drawn in their own group, moved up
  // by 24 units to meet the neck. The gradient ids `face` and `hair` are fixed, so two dealers in
  // one document would share the colours of the first.
  return `
    <defs>
      <linearGradient id="face" x1="0" x2="1"><stop stop-color="${light}"/><stop offset=".6" stop-color="${body}"/><stop offset="1" stop-color="${shade}"/></linearGradient>
      <linearGradient id="hair" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#fff" stop-opacity=".35"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/></linearGradient>
    </defs>
    <path fill="${hair}" d="${back}"/><path fill="#000" opacity=".28" d="${back}"/>
    <path fill="${shade}" d="M-17 24h34v34l-17 16-17-16z"/>
    <g transform="translate(0 -24)">${
      isMan
        ? `<path fill="#f4f1ea" d="M-104 190c0-74 22-104 84-124l20 22 20-22c62 20 84 50 84 124z"/><path fill="${cloth}" d="M-74 190c0-60 10-96 34-108l40 76 40-76c24 12 34 48 34 108z"/>
           <path fill="#000" opacity=".22" d="M0 158l40-76c24 12 34 48 34 108H0z"/><path fill="#fff" stroke="#c9c2b4" d="M-20 64L0 88l-20 14-10-28zM20 64L0 88l20 14 10-28z"/>
           <path fill="#1a1216" d="M0 92l-23-12v26zM0 92l23-12v26z"/><circle cy="93" r="5" fill="#3a2a30"/>`
        : `<path fill="url(#face)" d="M-96 190c0-72 18-104 80-122h32c62 18 80 50 80 122z"/><path fill="${cloth}" d="M-98 190c0-62 12-92 44-108 8 34 28 52 54 60 26-8 46-26 54-60 32 16 44 46 44 108z"/>
           <path fill="#000" opacity=".2" d="M0 142c26-8 46-26 54-60 32 16 44 46 44 108H0z"/><path fill="none" stroke="#f0cd84" stroke-width="3" d="M-54 82c8 34 28 52 54 60 26-8 46-26 54-60"/>
           <path fill="none" stroke="#f7dd9a" stroke-width="2.500" d="M-24 72q24 34 48 0"/><circle cy="90" r="5" fill="#ffe9b0"/>`
    }</g>
    <ellipse cx="-36" cy="2" rx="7" ry="11" fill="${body}"/><ellipse cx="36" cy="2" rx="7" ry="11" fill="${shade}"/>
    <path fill="url(#face)" d="M-36-8c0-30 14-42 36-42s36 12 36 42c0 ${isMan ? '30-12 48-36 52-24-4-36-22-36-52' : '26-14 46-36 52-22-6-36-26-36-52'}z"/>
    ${hasBeard ? `<path fill="${hair}" opacity=".92" d="M-35 4c0 26 14 40 35 42 21-2 35-16 35-42-5 12-9 15-15 16-10-5-30-5-40 0-6-1-10-4-15-16z"/>` : `<g fill="#e8646a" opacity=".22"><ellipse cx="-21" cy="12" rx="9" ry="6"/><ellipse cx="21" cy="12" rx="9" ry="6"/></g>`}
    ${eye(-15)}${eye(15)}
    <path ${brow} d="M-25-15q10-7 19-2M25-15q-10-7-19-2"/>
    <path fill="none" stroke="${shade}" stroke-width="2.600" stroke-linecap="round" d="M2-2q5 12 1 14-4 1-7-1"/>
    <path fill="#fff" stroke="${lips}" stroke-width="${isMan ? 2.4 : 3.6}" stroke-linejoin="round" d="M-11 23q11 4 22 0-4 9-11 9t-11-9z"/>
    <path fill="${hair}" d="${front}"/><path fill="url(#hair)" d="${front}"/>
    ${isMan ? '' : '<circle cx="-37" cy="15" r="3.600" fill="#ffe9b0"/><circle cx="37" cy="15" r="3.600" fill="#ffe9b0"/>'}`;
}
