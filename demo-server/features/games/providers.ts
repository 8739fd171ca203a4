/** The studios behind the games: code, name, and the emblem drawn as their icon. */
export const providers = [
  { code: 'kitsune', name: 'Kitsune Works', emblem: 'fox-head' },
  { code: 'aurelia', name: 'Aurelia Play', emblem: 'laurels' },
  { code: 'copperfox', name: 'Copperfox', emblem: 'gears' },
  { code: 'emberline', name: 'Emberline', emblem: 'flame' },
  { code: 'moonhare', name: 'Moonhare', emblem: 'rabbit-head' },
  { code: 'oldharbour', name: 'Old Harbour', emblem: 'anchor' },
  { code: 'sugarmill', name: 'Sugarmill', emblem: 'spiral-lollipop' },
  { code: 'quartzlight', name: 'Quartzlight', emblem: 'cut-diamond' },
  { code: 'grandsalon', name: 'Grand Salon Live', emblem: 'crown' },
  { code: 'marina', name: 'Marina Live', emblem: 'sailboat' },
] as const;

export type Provider = (typeof providers)[number]['code'];
