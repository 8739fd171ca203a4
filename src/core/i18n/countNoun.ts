import type { TFunction } from 'i18next';

/** "1 winner", "2 winners". A bundle that has no word for one has that for many. */
export const countNoun = (t: TFunction, count: number, one: string, many: string) =>
  `${count} ${count === 1 ? t([one, many], { defaultValue: one }) : t(many)}`;
