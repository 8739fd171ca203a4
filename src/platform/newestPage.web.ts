/** Session storage key of the last reload's time. */
const KEY = 'newestPage';
/** Time between two reloads, in ms. While a release is rolled out, the server may return old and new files in turn. */
const MIN_INTERVAL = 60_000;

/** Reloads the page if the server has another version of it, whose parts have other file names. */
export async function openNewestPage(path: string) {
  const answer = await fetch(path, { cache: 'reload' });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  const getScriptNames = ({ scripts }: Document) => Array.from(scripts, ({ src }) => src);
  const isNew = getScriptNames(page).some((name) => !getScriptNames(document).includes(name));
  if (!isNew || Date.now() - Number(sessionStorage.getItem(KEY)) < MIN_INTERVAL) return;
  sessionStorage.setItem(KEY, String(Date.now()));
  location.reload();
}
