/**
 * Returns the SVG content of an icon of the set `game-icons`, for a 512 × 512 view box. Loads the large set on demand.
 */
export async function emblemBody(name: string) {
  const { icons } = await import('@iconify-json/game-icons/icons.json');
  return (icons as Record<string, { body: string } | undefined>)[name]?.body;
}
