/** Options by the name of their group. */
export type GroupedOptions = Record<string, string[]>;

/** The groups with options that hold the searched text, in any case. */
export function searchOptions(options: GroupedOptions, search: string) {
  const wanted = search.trim().toLowerCase();
  return Object.entries(options)
    .map(([name, texts]) => ({ name, texts: texts.filter((text) => text.toLowerCase().includes(wanted)) }))
    .filter(({ texts }) => texts.length > 0);
}
