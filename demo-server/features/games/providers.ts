/** The game providers. `emblem` is an icon of the set `game-icons`. */
export const providers = [
  { code: 'kitsune', name: 'Kitsune Works', emblem: 'fox-head' },
  { code: 'aurelia', name: 'Aurelia Play', emblem: 'laurels' },
  { code: 'copperfox', name: 'Copperfox', emblem: 'gears' },
  { code: 'emberline', name: 'Emberline', emblem: 'flame' },
  { code: 'moonhare', name: 'Moonhare', emblem: 'rabbit-head' },
  { code: 'oldharbour', name: 'Old Harbour', emblem: 'anchor' },
  { code: 'sugarmill', name: 'Sugarmill', emblem: 'spiral-lollipop' },
  { code: 'quartzlight', name: 'Quartzlight', emblem: 'cut-diamond' },
  { code: 'nordlys', name: 'Nordlys Forge', emblem: 'snowflake-1' },
  { code: 'wildgrove', name: 'Wildgrove', emblem: 'monstera-leaf' },
  { code: 'blackgate', name: 'Blackgate', emblem: 'dungeon-gate' },
  { code: 'orbitnine', name: 'Orbit Nine', emblem: 'ringed-planet' },
  { code: 'bigtop', name: 'Big Top Studio', emblem: 'jester-hat' },
  { code: 'brasswick', name: 'Brasswick & Sons', emblem: 'clockwork' },
  { code: 'larkspur', name: 'Larkspur', emblem: 'twirly-flower' },
  { code: 'papelina', name: 'Papelina', emblem: 'sombrero' },
  { code: 'cardinal', name: 'Cardinal Tables', emblem: 'spades' },
  /** The sportsbook, which is also listed as a game. */
  { code: 'spt', name: 'Velmora Sport', emblem: 'soccer-ball' },
  { code: 'eg', name: 'Evergrand Live', emblem: 'crown' },
  { code: 'grandsalon', name: 'Grand Salon Live', emblem: 'lit-candelabra' },
  { code: 'marina', name: 'Marina Live', emblem: 'sailboat' },
] as const;

/**
 * The union of the literal codes, such as 'kitsune' | 'aurelia', taken from the list itself, so a
 * new entry extends the type at once. This depends on `as const`: without it, `code` would widen
 * to string and a misspelled provider would pass the type check.
 */
export type Provider = (typeof providers)[number]['code'];

/**
 * Takes any string, not just a `Provider`, and falls back to the code itself when the list has no
 * match: 'eg' gives 'Evergrand Live', while 'abc' comes back as 'abc'. Callers therefore get a
 * text to show in either case.
 */
export const providerName = (code: string) => providers.find((one) => one.code === code)?.name ?? code;
