/** Options by group name. */
export type GroupedOptions = Record<string, string[]>;

/** Returns the options that contain the text, ignoring case, and their groups. */
export function searchOptions(options: GroupedOptions, search: string) {
  const query = search.trim().toLowerCase();
  return Object.entries(options)
    .map(([name, texts]) => ({ name, texts: texts.filter((text) => text.toLowerCase().includes(query)) }))
    .filter(({ texts }) => texts.length > 0);
}
