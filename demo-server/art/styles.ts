/*
 * Gives each cover style its typeface, title limits, colour schemes and the scenery around the
 * emblem. `coverPage` picks a look by style and a palette by variant. It puts the SVG from `back`
 * under the emblem, and the SVG from `front`, where a look has one, over the darkened foot but
 * under the title. Both draw from the same `random`, `back` first, so an added or removed call
 * changes what is drawn after it. Their gradients, masks and patterns share one page with those of
 * `coverPage`, so their ids must differ from the ones there.
 */
import { board, emblem, glow, gradient, type Random, rays, ridge, specks, times } from './brush';

/** The looks of the games' covers. */
export type CoverStyle = 'neon' | 'deco' | 'night' | 'fruit' | 'gold' | 'candy' | 'ocean' | 'ember' | 'jade' | 'saloon';

/**
 * Keep three colours in `sky`, as the backs read it by index up to 2, and at least two in
 * `emblem`: `filters` takes the second for the soft glow around a title that isn't a neon sign.
 */
export interface Palette {
  /** From the top of the picture to its foot. */
  sky: string[];
  /** The light behind the emblem. */
  light: string;
  /** The emblem from top to bottom, and the tone that fills its gaps. */
  emblem: string[];
  /**
   * For a solid emblem the `relief` filter widens the shape by 11 and shrinks it by 7, which
   * closes gaps narrower than about 22, and floods the result with this tone. So the scenery
   * doesn't show through the emblem's holes. A glowing look uses it as the fill between the tubes,
   * at 80% opacity.
   */
  shade: string;
  /** The title from top to bottom, and its outline. */
  title: string[];
  /**
   * Has more uses than the title: it is the rim of a solid emblem, the colour the foot of the
   * picture fades into, and in some looks the colour of silhouettes such as the cacti.
   */
  outline: string;
}

/**
 * Only the typeface, the palettes and `back` are required. For the rest `coverPage` has defaults:
 * weight 400, lines at most 90 high and 420 wide, and a foot at 85% opacity.
 */
export interface Look {
  /**
   * The family's name as its Fontsource package spells it, since `fontFace` derives the path of
   * the file from it.
   */
  font: string;
  /**
   * Must be a weight that the package contains, or `fontFace` throws.
   */
  weight?: number;
  /** How far a line of the title may grow. */
  maxSize?: number;
  /**
   * Applied before the title is split and measured, so the lines are fitted to the capitals.
   */
  isUpperCase?: boolean;
  /** How wide a line of the title may grow. */
  room?: number;
  /** How dark the foot of the picture gets, so that the title stands out; most of the way unless given. */
  dusk?: number;
  /** Tubes of light in place of a solid emblem. */
  isGlowing?: boolean;
  /**
   * Must not be empty, as the variant is taken modulo the length. A further palette also recolours
   * games whose variant wrapped around: the fourth game of a style with three palettes uses the
   * first one, and with four it would use the new one.
   */
  palettes: Palette[];
  /** What stands behind the emblem. */
  back(palette: Palette, random: Random): string;
  /** What stands before it; `icon` is the emblem's name. */
  front?(palette: Palette, random: Random, icon: string): string;
}

const { width, height } = board;
const middle = width / 2;
/**
 * The height at which the ground begins in `neon` and `deco`, counted from the top.
 */
const horizon = 372;

/**
 * The type demands an entry for every `CoverStyle`, so a new style doesn't compile until it has
 * its look here.
 */
export const looks: Record<CoverStyle, Look> = {
  neon: {
    font: 'Tilt Neon',
    maxSize: 92,
    isGlowing: true,
    palettes: [
      {
        sky: ['#12062e', '#3b0f6e', '#c42a8b'],
        light: '#ff5fa8',
        emblem: ['#7df9ff', '#2fd4ff'],
        shade: '#190a3a',
        title: ['#fff', '#ffc4f1'],
        outline: '#ff2fa8',
      },
      {
        sky: ['#030b26', '#0a2d6b', '#14a3a8'],
        light: '#3ef0c5',
        emblem: ['#ff9df5', '#ff4fd8'],
        shade: '#06122f',
        title: ['#fff', '#c9fff2'],
        outline: '#12d6b2',
      },
      {
        sky: ['#1b0526', '#5b1056', '#ff6a3d'],
        light: '#ffb03a',
        emblem: ['#fff59a', '#ffd23f'],
        shade: '#240a2c',
        title: ['#fff', '#ffe3b8'],
        outline: '#ff6a2b',
      },
      {
        sky: ['#05060f', '#1c1a5e', '#6a3df0'],
        light: '#8f7bff',
        emblem: ['#c6ff7a', '#7dff4f'],
        shade: '#0a0a24',
        title: ['#fff', '#dccfff'],
        outline: '#7b4dff',
      },
    ],
    // The mask cuts eight bars out of the sun, black on white: the first at 250 is 3 high, the
    // last at 397 is 14.9 high. The ground comes after the sun and hides its lower part. On the
    // ground, 23 lines start 16 apart at the horizon and end 118 apart at the bottom, with the one
    // at index 11 upright. The lines across lie at 374, 377, 386 and so on, as the square of the
    // index widens their gaps. Together this gives the floor its depth.
    back: ({ sky, light }, random) => `
      ${specks(random, 70, { to: 250, size: [0.6, 2] })}
      <defs>${gradient('sun', ['#fff3b0', light, sky[1] as string])}${gradient('haze', ['transparent', light])}</defs>
      <circle cx="${middle}" cy="250" r="165" fill="url(#sun)" mask="url(#bands)"/>
      <mask id="bands"><path fill="#fff" d="M0 0h${width}v${height}H0z"/>${times(8, (i) => `<path d="M0 ${250 + i * 21}h${width}v${3 + i * 1.7}H0z"/>`)}</mask>
      <path fill="${sky[0]}" d="M0 ${horizon}h${width}v${height}H0z"/>
      <g stroke="${light}" stroke-width="2" opacity=".75">
        ${times(23, (i) => `<path d="M${middle + (i - 11) * 16} ${horizon}L${middle + (i - 11) * 118} ${height}"/>`)}
        ${times(9, (i) => `<path d="M0 ${horizon + 2 + i ** 2 * 3}h${width}"/>`)}
      </g>
      <path fill="url(#haze)" opacity=".45" d="M0 ${horizon - 60}h${width}v60H0z"/>`,
  },

  deco: {
    font: 'Limelight',
    maxSize: 84,
    palettes: [
      {
        sky: ['#0d1512', '#12362c', '#081310'],
        light: '#e9c46a',
        emblem: ['#fff2c4', '#e2b04a', '#9c6a1c'],
        shade: '#3b2a0d',
        title: ['#fff6d8', '#f0c765', '#b47d24'],
        outline: '#1a1206',
      },
      {
        sky: ['#16080c', '#551425', '#150609'],
        light: '#f0c987',
        emblem: ['#fff0d0', '#eab676', '#a05c2c'],
        shade: '#431520',
        title: ['#fff4de', '#f2c88c', '#b06c34'],
        outline: '#1c070c',
      },
      {
        sky: ['#070b18', '#16284f', '#050812'],
        light: '#d9c38a',
        emblem: ['#fffbe8', '#d8bf80', '#8c7135'],
        shade: '#14203d',
        title: ['#fffbe8', '#e4cd90', '#9c8040'],
        outline: '#060a16',
      },
    ],
    // The 31 rays leave a point at 430 in steps of 6 degrees, from the right over the top to the
    // left, with every second one thinner and fainter. That point lies below the horizon, so the
    // ground, drawn later, covers where they meet. The 48 dots sit at radius 152, midway between
    // the rings at 158 and 146, 7.5 degrees apart. Nothing here is random: covers with the same
    // palette share this background.
    back: ({ light, sky }) => `
      <g fill="none" stroke="${light}">
        ${times(31, (i) => `<path opacity="${i % 2 ? 0.28 : 0.7}" stroke-width="${i % 2 ? 1 : 2}" d="M${middle} 430L${middle + 700 * Math.cos((Math.PI * i) / 30)} ${430 - 700 * Math.sin((Math.PI * i) / 30)}"/>`)}
      </g>
      <defs>${glow('medal', [sky[1] as string, sky[0] as string])}</defs>
      <circle cx="${middle}" cy="218" r="158" fill="url(#medal)" stroke="${light}" stroke-width="5"/>
      <circle cx="${middle}" cy="218" r="146" fill="none" stroke="${light}" stroke-width="1.5"/>
      ${times(48, (i) => `<circle cx="${middle + 152 * Math.cos((i * Math.PI) / 24)}" cy="${218 + 152 * Math.sin((i * Math.PI) / 24)}" r="1.6" fill="${sky[0]}"/>`)}
      <path fill="${sky[0]}" opacity=".9" d="M0 ${horizon}h${width}v${height}H0z"/>
      <path fill="${light}" d="M0 ${horizon}h${width}v3H0zm0 8h${width}v1.2H0z"/>`,
    // Two nested brackets in each corner, measured from `width` and `height` so that they follow
    // the board. They belong in `front` because the dark foot would otherwise dull the lower ones.
    front: ({ light }) => `
      <g fill="none" stroke="${light}">
        <path stroke-width="3" d="M14 60V14h46M${width - 60} 14h46v46M14 ${height - 60}v46h46M${width - 60} ${height - 14}h46v-46"/>
        <path stroke-width="1.5" d="M24 78V34h10V24h44M${width - 78} 24h44v10h10v44M24 ${height - 78}v44h10v10h44M${width - 78} ${height - 24}h44v-10h10v-44"/>
      </g>`,
  },

  night: {
    font: 'Cinzel Decorative',
    weight: 900,
    maxSize: 78,
    palettes: [
      {
        sky: ['#050a24', '#16306e', '#5a7fc2'],
        light: '#dfeaff',
        emblem: ['#fdfeff', '#b5cdf5', '#5673b8'],
        shade: '#122352',
        title: ['#ffffff', '#cfe0ff', '#86a5e6'],
        outline: '#0a1233',
      },
      {
        sky: ['#0b0524', '#3a1c72', '#a66ec6'],
        light: '#f7dcff',
        emblem: ['#fffaff', '#dfb9f5', '#8550b4'],
        shade: '#2a1259',
        title: ['#fff', '#efd3ff', '#b98ae0'],
        outline: '#160832',
      },
      {
        sky: ['#031a1f', '#0b4a50', '#59a59a'],
        light: '#e2fff4',
        emblem: ['#f9fffd', '#a9e2d4', '#3f8f84'],
        shade: '#07343a',
        title: ['#fff', '#cdf7ea', '#7cc9b6'],
        outline: '#031a1e',
      },
    ],
    // The centres of the moon's nine spots stay on its disc: at most 110 sideways and 95 up or
    // down is about 145 from the middle, and the radius is 150. The ridge in the palest sky colour
    // is drawn first and the darker one over it, which makes the first look further away.
    back: ({ sky, light }, random) => `
      ${specks(random, 130, { to: 330, size: [0.5, 2.2] })}
      <defs>${glow('halo', [light, 'transparent'])}${glow('moon', ['#fff', light])}</defs>
      <circle cx="${middle}" cy="205" r="260" fill="url(#halo)" opacity=".45"/>
      <circle cx="${middle}" cy="205" r="150" fill="url(#moon)"/>
      ${times(9, () => `<circle cx="${middle - 110 + random() * 220}" cy="${110 + random() * 190}" r="${5 + random() * 16}" fill="${sky[2]}" opacity=".16"/>`)}
      ${ridge(random, 400, 110, sky[2] as string, 6)}
      ${ridge(random, 430, 90, sky[1] as string, 8)}`,
    // The nearest ridge, in the darkest colour of the sky. Drawn after the foot's shade, it
    // continues the row of the two ridges in `back` and stays behind the title.
    front: ({ sky }, random) => `${ridge(random, 505, 60, sky[0] as string, 18)}`,
  },

  fruit: {
    font: 'Lilita One',
    maxSize: 104,
    palettes: [
      {
        sky: ['#ffe45c', '#ffb11f', '#ff7a18'],
        light: '#fff6b8',
        emblem: ['#ff8f8f', '#f0203c', '#a3062a'],
        shade: '#ffd9a0',
        title: ['#ffffff', '#fff3b0'],
        outline: '#c2185b',
      },
      {
        sky: ['#c9f76f', '#5ed14a', '#0f9b58'],
        light: '#f4ffd0',
        emblem: ['#fff59a', '#ffc61a', '#f07c00'],
        shade: '#fff2c9',
        title: ['#ffffff', '#fff7b8'],
        outline: '#0b6b3a',
      },
      {
        sky: ['#ffb3d9', '#ff5fa2', '#d61c6f'],
        light: '#ffe8f4',
        emblem: ['#d8ff8a', '#5fcf3a', '#14803a'],
        shade: '#ffe0ee',
        title: ['#ffffff', '#ffe3f1'],
        outline: '#8c0f4c',
      },
      {
        sky: ['#9be8ff', '#2fb4f5', '#1766d1'],
        light: '#e8fbff',
        emblem: ['#ffd28a', '#ff8a1f', '#d94a00'],
        shade: '#fff0d6',
        title: ['#ffffff', '#e1f6ff'],
        outline: '#0d3f94',
      },
    ],
    // The rays and the shine share a centre at 215, close to the emblem's at 208, so the light
    // seems to come from the fruit. The shine fades to transparent and lets the sky's colours
    // through at its edge.
    back: ({ light }, random) => `
      ${rays(middle, 215, 18, light, 0.5)}
      <defs>${glow('shine', [light, 'transparent'])}</defs>
      <circle cx="${middle}" cy="215" r="250" fill="url(#shine)"/>
      ${specks(random, 26, { size: [4, 16], fill: light })}`,
    // Strews six copies of the game's own emblem along the sides and the foot. The places are
    // fixed, while the size varies from 74 to 104 and the turn by up to 40 degrees either way.
    // Each copy takes two random numbers, size first. The outline is painted before the fill, so
    // it doesn't eat into thin shapes. The zeros as defaults only satisfy the type checker, since
    // each pair is complete.
    front: ({ emblem: [tone], outline }, random, icon) =>
      [
        [28, 300],
        [452, 330],
        [20, 452],
        [462, 478],
        [60, 545],
        [420, 552],
      ]
        .map(([x = 0, y = 0]) =>
          emblem(
            icon,
            { x, y, size: 74 + random() * 30, turn: random() * 80 - 40 },
            `fill="${tone}" stroke="${outline}" stroke-width="5" paint-order="stroke" stroke-linejoin="round" opacity=".92"`,
          ),
        )
        .join(''),
  },

  gold: {
    font: 'Cinzel',
    weight: 900,
    maxSize: 84,
    room: 366,
    isUpperCase: true,
    palettes: [
      {
        sky: ['#2b1055', '#b0413e', '#ffb347'],
        light: '#ffe29a',
        emblem: ['#fff4b8', '#f3b52f', '#a35a0a'],
        shade: '#5b2a0a',
        title: ['#fffbe0', '#ffd45e', '#c77a12'],
        outline: '#3c1604',
      },
      {
        sky: ['#062c43', '#13707a', '#f4c95d'],
        light: '#fff0b0',
        emblem: ['#fff6c4', '#eebb3d', '#94600c'],
        shade: '#0c3f4d',
        title: ['#fffbe0', '#ffdb70', '#c98b1a'],
        outline: '#04202c',
      },
      {
        sky: ['#3a0a0a', '#9c2a14', '#f59a3c'],
        light: '#ffd98a',
        emblem: ['#fff0b5', '#f0a92a', '#8f4708'],
        shade: '#4a1407',
        title: ['#fff8dc', '#ffcb52', '#c26a0e'],
        outline: '#300a03',
      },
    ],
    // Each pyramid is a dark triangle with a lighter one over its right side, from the same tip to
    // the same right corner, so both seem lit from the right. If you move one, change both paths.
    // The sand comes last, over their bases. Its two browns are fixed and don't follow the
    // palette.
    back: ({ light, sky }, random) => `
      <defs>${glow('ra', ['#fff', light, 'transparent'])}${gradient('lit', [light, sky[1] as string])}</defs>
      ${rays(middle, 220, 24, light, 0.16)}
      <circle cx="${middle}" cy="220" r="215" fill="url(#ra)" opacity=".85"/>
      <path fill="${sky[1]}" d="M-60 430 90 250 240 430z"/><path fill="url(#lit)" opacity=".6" d="M90 250 240 430H130z"/>
      <path fill="${sky[1]}" d="M250 430 400 230 560 430z"/><path fill="url(#lit)" opacity=".6" d="M400 230 560 430H440z"/>
      ${ridge(random, 440, 30, '#c9772a', 5, false)}
      ${ridge(random, 475, 26, '#8f4a17', 4, false)}`,
    // Draws the same column at both edges, 42 wide. The light line belongs on the inner side: at
    // 40 in the left column, where `x` is 0, and at `x` itself in the right one. The 14 symbols
    // stand 40 apart, from 22 down to 542, so a longer list would need a smaller step. The look's
    // `room` of 366 instead of the usual 420 keeps the title narrower between the columns.
    front: ({ light, outline }) => `
      ${[0, width - 42]
        .map(
          (x) => `
        <path fill="${outline}" opacity=".82" d="M${x} 0h42v${height}h-42z"/><path fill="${light}" d="M${x ? x : 40} 0h2v${height}h-2z"/>
        ${[
          'ankh',
          'eye-of-horus',
          'scarab-beetle',
          'pharoah',
          'djed-pillar',
          'ibis',
          'cobra',
          'ankh',
          'akhet',
          'horus',
          'egyptian-bird',
          'ankh',
          'eye-of-horus',
          'scarab-beetle',
        ]
          .map((name, index) =>
            emblem(name, { x: x + 21, y: 22 + index * 40, size: 25 }, `fill="${light}" opacity=".8"`),
          )
          .join('')}`,
        )
        .join('')}`,
  },

  candy: {
    font: 'Chango',
    maxSize: 76,
    palettes: [
      {
        sky: ['#ffd1ec', '#ff9bd2', '#b77bff'],
        light: '#fff',
        emblem: ['#ffd1e8', '#ff4f9e', '#b5126b'],
        shade: '#fff0f8',
        title: ['#ffffff', '#ffd3ec'],
        outline: '#8a1c8c',
      },
      {
        sky: ['#c8fff1', '#7be3e8', '#5a9cff'],
        light: '#fff',
        emblem: ['#c9f4ff', '#2fa8f5', '#1451b8'],
        shade: '#f0fcff',
        title: ['#ffffff', '#cdf6ff'],
        outline: '#1a3f9c',
      },
      {
        sky: ['#fff3c2', '#ffc78a', '#ff7f9c'],
        light: '#fff',
        emblem: ['#ffe0a8', '#ff9a3d', '#c4450f'],
        shade: '#fff7e6',
        title: ['#ffffff', '#ffeac4'],
        outline: '#a8254f',
      },
    ],
    // The four clouds take their places from the two lists by index, so a fifth would need an
    // entry in both. Two pale discs lie behind the emblem, the smaller over the larger, which
    // makes the centre brightest. The waves consist of four arcs of 120, 480 in total, and don't
    // follow `width`; each `t` mirrors the arc before it, so they swing up and down. Every
    // sprinkle takes six random numbers, the third for one of the four colours.
    back: ({ light, sky }, random) => `
      ${rays(middle, 210, 14, light, 0.32)}
      ${times(4, (i) => `<g fill="${light}" opacity=".85" transform="translate(${[-30, 350, -10, 380][i]} ${[70, 110, 300, 330][i]})"><circle cx="40" cy="34" r="30"/><circle cx="76" cy="22" r="36"/><circle cx="112" cy="36" r="26"/><path d="M22 34h108v28H22z"/></g>`)}
      <circle cx="${middle}" cy="215" r="162" fill="${light}" opacity=".55"/>
      <circle cx="${middle}" cy="215" r="138" fill="${light}" opacity=".6"/>
      <path fill="${sky[2]}" d="M0 420q60-46 120 0t120 0 120 0 120 0v200H0z"/>
      <path fill="${light}" opacity=".35" d="M0 438q60-46 120 0t120 0 120 0 120 0v12q-60 44-120 0t-120 0-120 0-120 0z"/>
      ${times(40, () => `<rect x="${random() * width}" y="${random() * height}" width="15" height="5" rx="2.5" fill="${['#ff4f9e', '#ffd23f', '#37c8ff', '#7ddf64'][Math.floor(random() * 4)]}" transform="rotate(${random() * 180} ${random() * width} ${random() * height})"/>`)}`,
  },

  ocean: {
    font: 'Pirata One',
    maxSize: 104,
    palettes: [
      {
        sky: ['#7ff0e6', '#0d8fb0', '#052a55'],
        light: '#d8fff8',
        emblem: ['#fff3c0', '#f2b53a', '#a4560e'],
        shade: '#073a5c',
        title: ['#fffbe2', '#ffd978', '#d38a22'],
        outline: '#04203c',
      },
      {
        sky: ['#8fd3ff', '#2a5fc9', '#0c1646'],
        light: '#e5f5ff',
        emblem: ['#ffd6cf', '#f06a5a', '#96212c'],
        shade: '#101f5c',
        title: ['#ffffff', '#cfe9ff', '#86b6f0'],
        outline: '#080f33',
      },
      {
        sky: ['#b8ffce', '#1e9e83', '#06352f'],
        light: '#eafff0',
        emblem: ['#fdffff', '#a8dbe0', '#3f8291'],
        shade: '#074239',
        title: ['#fffff0', '#e6f59a', '#9cc04a'],
        outline: '#032620',
      },
    ],
    // The beams start between 60 and 420 above the picture and end between -20 and 556, so they
    // fan out from the middle. Of the nine weeds, the first five grow from the left edge, 24
    // apart, and the other four from the right edge, 26 apart, which leaves the middle free for
    // the emblem. The seabed is drawn before the weeds, and the bubbles float over both.
    back: ({ light, sky }, random) => `
      <defs>${gradient('beam', [light, 'transparent'])}</defs>
      ${times(7, (i) => `<path fill="url(#beam)" opacity="${0.18 + random() * 0.25}" d="M${60 + i * 60} -10h${20 + random() * 30}L${i * 96 - 20} 480h-${50 + random() * 50}z"/>`)}
      ${ridge(random, 420, 70, sky[2] as string, 7, false)}
      ${times(9, (i) => `<path fill="none" stroke="${sky[2]}" stroke-width="${9 + random() * 8}" stroke-linecap="round" d="M${(i < 5 ? i * 24 : width - (i - 5) * 26) + 4} ${height}q${-24 + random() * 48}-70 0-130t0-${60 + random() * 130}"/>`)}
      ${times(24, () => `<circle cx="${random() * width}" cy="${random() * 480}" r="${3 + random() * 12}" fill="${light}" fill-opacity=".14" stroke="${light}" stroke-opacity=".7" stroke-width="1.6"/>`)}`,
  },

  ember: {
    font: 'Metal Mania',
    maxSize: 98,
    palettes: [
      {
        sky: ['#120303', '#5c0f08', '#ff5a12'],
        light: '#ffb347',
        emblem: ['#fff0a8', '#ff9d1f', '#c2220a'],
        shade: '#3d0904',
        title: ['#fff7c9', '#ffc23a', '#f04a0c'],
        outline: '#250301',
      },
      {
        sky: ['#060714', '#2a1460', '#e0409c'],
        light: '#ff9ad5',
        emblem: ['#ffe3f5', '#ff6fbf', '#8f1a86'],
        shade: '#230c45',
        title: ['#fff', '#ffc4e6', '#f0559f'],
        outline: '#12052b',
      },
      {
        sky: ['#03100a', '#0d4a2c', '#a6e02a'],
        light: '#e8ff8a',
        emblem: ['#fbffd0', '#b8ea32', '#3f8c14'],
        shade: '#08331c',
        title: ['#fbffe0', '#d2f25a', '#6cb81c'],
        outline: '#021208',
      },
    ],
    // The light and its rays come first. Then two rock walls cover their sides, so that they seem
    // to shine through the opening of a cave. The right wall starts at `width` but closes at the
    // fixed 384, so a change of the board's size needs a new path. The bright line across the
    // ground comes last, over the ridge, like a glowing crack. Its steps add up to 480.
    back: ({ light, sky }, random) => `
      <defs>${glow('core', ['#fff', light, 'transparent'])}</defs>
      <circle cx="${middle}" cy="235" r="235" fill="url(#core)" opacity=".7"/>
      ${rays(middle, 235, 20, light, 0.12)}
      <path fill="${sky[0]}" d="M0 0v360l60-60 26 46 40-96L96 120l46-60L110 0zm${width} 0v350l-54-70-30 60-46-110 40-96-40-70L384 0z" opacity=".82"/>
      ${ridge(random, 430, 60, sky[0] as string, 10)}
      <path fill="none" stroke="${light}" stroke-width="4" opacity=".9" d="M0 470l60-16 50 22 70-14 60 20 80-22 70 18 90-20"/>`,
    // The 90 sparks fly before the emblem. In `back` they would lie under the dark foot and lose
    // their glow there.
    front: ({ light }, random) => specks(random, 90, { size: [0.8, 4.5], fill: light }),
  },

  jade: {
    font: 'Rakkas',
    maxSize: 104,
    palettes: [
      {
        sky: ['#c8102e', '#a00b24', '#5a0414'],
        light: '#ffd77a',
        emblem: ['#fff3bd', '#f5bd3d', '#a8620f'],
        shade: '#6e0a18',
        title: ['#fffbe0', '#ffd866', '#d8901c'],
        outline: '#420310',
      },
      {
        sky: ['#0fa37a', '#067056', '#02382c'],
        light: '#f7e08a',
        emblem: ['#fff8d0', '#f0cf57', '#9c7a14'],
        shade: '#04503c',
        title: ['#fffde8', '#f8e07a', '#c79a24'],
        outline: '#01281e',
      },
      {
        sky: ['#6a2fa0', '#431a75', '#1d0838'],
        light: '#ffcf8a',
        emblem: ['#fff0d8', '#f8b566', '#b05a1c'],
        shade: '#34135c',
        title: ['#fff8ea', '#ffcf8f', '#dc8436'],
        outline: '#150427',
      },
    ],
    // One tile of 60 by 30 makes the whole pattern of scales. Circles at the left edge are cut in
    // half, and equal ones at the right edge supply the other halves, so the arcs join from tile
    // to tile; move them only in pairs. The gong is made of stacked discs: the one of radius 142
    // covers the middle of the one of 160 and leaves a metal ring 18 wide. The clouds have fixed
    // places, so nothing here depends on the game's name.
    back: ({ light, sky }) => `
      <defs><pattern id="waves" width="60" height="30" patternUnits="userSpaceOnUse"><g fill="none" stroke="${light}" stroke-width="1.6">
        ${[30, 21, 12].map((r) => `<circle cx="30" cy="30" r="${r}"/><circle cx="0" cy="45" r="${r}"/><circle cx="60" cy="45" r="${r}"/><circle cx="0" cy="15" r="${r}" opacity="0"/>`).join('')}
      </g></pattern>${glow('gong', ['#fff6cf', light, '#c07a1c'])}</defs>
      <path fill="url(#waves)" opacity=".26" d="M0 0h${width}v${height}H0z"/>
      <circle cx="${middle}" cy="212" r="168" fill="${sky[2]}" opacity=".55"/>
      <circle cx="${middle}" cy="212" r="160" fill="url(#gong)"/>
      <circle cx="${middle}" cy="212" r="142" fill="${sky[1]}"/>
      <g fill="${light}">${[
        [-20, 350],
        [330, 330],
        [-40, 90],
        [372, 70],
      ]
        .map(
          ([x, y]) =>
            `<path transform="translate(${x} ${y}) scale(1.3)" d="M10 44a14 14 0 0 1 8-26 22 22 0 0 1 42-6 16 16 0 0 1 26 10 12 12 0 0 1 6 22z" opacity=".92"/>`,
        )
        .join('')}</g>`,
  },

  saloon: {
    font: 'Rye',
    maxSize: 78,
    dusk: 0.25,
    palettes: [
      {
        sky: ['#35214d', '#d2553a', '#ffc65c'],
        light: '#ffe9a8',
        emblem: ['#fff0cf', '#d99a4e', '#7a3d14'],
        shade: '#3f1d10',
        title: ['#fff5da', '#f7cb7c', '#c47e2c'],
        outline: '#2c1208',
      },
      {
        sky: ['#12355b', '#4f8fb0', '#ffd9a0'],
        light: '#fff3d6',
        emblem: ['#ffe3c2', '#c9713a', '#6a2a10'],
        shade: '#3a1c10',
        title: ['#fffaf0', '#ffdca6', '#d08f44'],
        outline: '#2a1208',
      },
      {
        sky: ['#3d0f14', '#b53225', '#ff9b4a'],
        light: '#ffd79a',
        emblem: ['#fff4d6', '#e6b04c', '#85500f'],
        shade: '#4a170c',
        title: ['#fff7e0', '#ffcf78', '#cf7f28'],
        outline: '#2b0a05',
      },
    ],
    // The title's sign is part of the background: three planks, 44 high and 46 apart, from 388 to
    // 524, which fits the band where `fitTitle` puts the text. The nails start at 410, the middle
    // of the first plank, and follow in the same steps. Planks and nails tilt together, as they
    // share a group. The foot's shade is painted over all this, which is why the look lowers
    // `dusk` to 0.25: at the usual 0.85 the wood would nearly vanish. The rocks and the wood keep
    // their colours in every palette.
    back: ({ light, outline }, random) => `
      <defs>${glow('dusk', ['#fff', light, 'transparent'])}</defs>
      <circle cx="${middle}" cy="220" r="220" fill="url(#dusk)" opacity=".9"/>
      <path fill="#a2452c" d="M-10 400V300l20-8v-50h70v44l24 12v102zM${width + 10} 400V270l-22-6v-44h-84v60l-20 10v110z"/>
      <path fill="#6f2a1d" opacity=".6" d="M50 242h30v44l24 12v102H60zM440 220h18v44l22 6v130h-36z"/>
      ${ridge(random, 415, 22, '#8c3f22', 5, false)}
      ${[34, 446].map((x) => emblem('cactus', { x, y: 372, size: 96 }, `fill="${outline}" opacity=".85"`)).join('')}
      <g transform="rotate(-1.5 240 450)">
        ${times(3, (i) => `<path fill="${['#8a4f27', '#7c4421', '#6d3a1b'][i]}" d="M22 ${388 + i * 46}h436v44H22z"/><path fill="none" stroke="#4c2510" stroke-opacity=".5" d="M30 ${402 + i * 46}q100-8 210 2t210-4M30 ${418 + i * 46}q140 8 250-2t170 2"/>`)}
        ${[34, 446].map((x) => times(3, (i) => `<circle cx="${x}" cy="${410 + i * 46}" r="4" fill="#2a140a"/>`)).join('')}
      </g>`,
  },
};
