/** Time between two reloads, in ms. While a release is rolled out, the server may return old and new files in turn. */
const MIN_INTERVAL = 60_000;

/** Asks the browser, since the sportsbook clears the session storage. */
function hasJustReloaded() {
  const [load] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return load?.type === 'reload' && performance.now() < MIN_INTERVAL;
}

/** Reloads the page if the server has another version of it, whose parts have other file names. */
export async function openNewestPage(path: string) {
  const answer = await fetch(path, { cache: 'reload' });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  const getScriptNames = ({ scripts }: Document) => Array.from(scripts, ({ src }) => src);
  const isNew = getScriptNames(page).some((name) => !getScriptNames(document).includes(name));
  if (isNew && !hasJustReloaded()) location.reload();
}
