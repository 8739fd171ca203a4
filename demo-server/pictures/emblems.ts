/** The shapes of an emblem of the icon set, on a grid of 512. The set is large, so it loads when it is first needed. */
export async function emblemBody(name: string) {
  const { icons } = await import('@iconify-json/game-icons/icons.json');
  return (icons as Record<string, { body: string } | undefined>)[name]?.body;
}
