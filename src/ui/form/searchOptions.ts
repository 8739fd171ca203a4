import { simplify } from '@/core/language/simplify';

/** Options by group name. */
export type GroupedOptions = Record<string, string[]>;

/** Returns the options that contain the text, ignoring case and accents, and their groups. */
export function searchOptions(options: GroupedOptions, search: string) {
  const query = simplify(search.trim());
  return Object.entries(options)
    .map(([name, texts]) => ({ name, texts: texts.filter((text) => simplify(text).includes(query)) }))
    .filter(({ texts }) => texts.length > 0);
}
