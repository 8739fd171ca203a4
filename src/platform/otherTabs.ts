/** A phone runs the app once. */
export function tellOtherTabs() {}

export function onSignOutElsewhere(_listener: () => void) {
  return () => {};
}
