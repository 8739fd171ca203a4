/** Do nothing: a phone runs only one instance of the app. */
export function notifyOtherTabs(_player: string) {}

export function onOtherTabMessage(_listener: (player: string) => void) {
  return () => {};
}
