/** A phone runs the app once. */
export function tellOtherTabs(_player: string) {}

export function onNewsOfOtherTabs(_listener: (player: string) => void) {
  return () => {};
}
