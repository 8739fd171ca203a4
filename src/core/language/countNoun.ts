import type { TFunction } from 'i18next';

/** Returns a count with its noun: "1 winner", "2 winners". */
export const countNoun = (t: TFunction, count: number, one: string, many: string) =>
  `${count} ${count === 1 ? t([one, many], { defaultValue: one }) : t(many)}`;
