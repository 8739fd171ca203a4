const KEY = 'newestPage';

/**
 * Opens the page at this path anew if the server has a newer version of it, whose parts have other files. Only once for
 * each version: a server may hand out several in turn.
 */
export async function openNewestPage(path: string) {
  const answer = await fetch(path, { cache: 'reload' });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  const namesOf = ({ scripts }: Document) => Array.from(scripts, ({ src }) => src);
  const newest = namesOf(page).filter((name) => !namesOf(document).includes(name));
  if (!newest.length || sessionStorage.getItem(KEY) === newest.join()) return;
  sessionStorage.setItem(KEY, newest.join());
  location.replace(path);
}
