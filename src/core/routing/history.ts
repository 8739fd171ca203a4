import { createMemoryHistory, createPath, parsePath, type To } from 'history';
import { withoutQuery } from '@/core/log';
import { onForwardPress, type Page, showPages } from '@/platform/backButton';
import { openOrAlert } from '@/platform/openOrAlert';
import { startPages } from '@/platform/startPath';
import { type LangSettings, LocationManager } from './LocationManager';
import { readLink } from './readLink';

export type AppHistory = ReturnType<typeof createAppHistory>;

export class HistoryWrapper {
  constructor(public instance: AppHistory) {
    let previous = '';
    const logChange = () => {
      const next = createPath(this.instance.location);
      if (next === previous) return;
      // biome-ignore-start lint/suspicious/noConsole: the console's output is grouped by screen
      console.groupEnd();
      console.group(`[${withoutQuery(previous)}] => [${withoutQuery(next)}]`);
      // biome-ignore-end lint/suspicious/noConsole: as above
      previous = next;
    };
    logChange();
    instance.listen(logChange);
  }
}

export const historyInstance = new HistoryWrapper(createAppHistory(...startPages));

/** The shared history. To open a page, use `go`. */
export const history = historyInstance.instance;
history.listen(() => showPages(history.getPages()));
onForwardPress((index) => {
  if (index > history.index) history.go(index - history.index);
});

interface GoOptions {
  replace?: boolean;
  state?: unknown;
}

/**
 * Opens a page: `go('/account/cashier')`. Also takes links from the server, which may be full URLs and may lead to a
 * website, a PDF document or an e-mail address.
 */
export function go(to: string, { replace, state }: GoOptions = {}) {
  // Editors leave blanks around addresses.
  const link = /^\s*[a-z]+:|\.pdf\b/i.test(to) ? readLink(to) : { to: to.trim() };
  if (link && 'address' in link) openOrAlert(link.address);
  else history[replace ? 'replace' : 'push'](link?.to || '/', state);
}

interface PathLanguage {
  lang?: string;
  /** The language whose paths have no prefix such as "/de". */
  rootLang?: string;
  langSettings?: LangSettings;
}

/** Creates an in-memory history that puts the player's language into each path. It starts at the last of the pages. */
export function createAppHistory(...start: Page[]) {
  const history = createMemoryHistory({
    initialEntries: start.map(({ path, state = null }) => ({ ...parsePath(path), state })),
  });
  const { push, replace } = history;
  const pages = [...start];
  history.listen(({ location }) => {
    pages[history.index] = { path: createPath(location), state: location.state };
  });
  let language: PathLanguage = {};
  const getState = (to: To, state: unknown) => {
    const changesOnlyQuery = typeof to !== 'string' && !to.pathname;
    return state === undefined && changesOnlyQuery ? history.location.state : state;
  };
  const getFullPath = (to: To) => {
    const { pathname: currentPathname } = history.location;
    const target = parsePath(typeof to === 'string' ? to : createPath({ pathname: currentPathname, ...to }));
    const { lang, rootLang, langSettings } = language;
    const pathname = LocationManager.getLocationWithNewLang(
      target.pathname ?? currentPathname,
      lang,
      rootLang,
      langSettings,
    );
    return createPath({ ...target, pathname });
  };

  const getPages = () =>
    pages.slice(0, history.index + 1).map(({ path, state }) => ({ path: getFullPath(path), state }));
  let isSkipped = (_pathname: string) => false;

  return Object.assign(history, {
    createHref: getFullPath,
    setLanguage: (next: PathLanguage) => {
      language = next;
    },
    push: (to: To, state?: unknown) => {
      const path = getFullPath(to);
      // The current location may contain the old language.
      const isCurrent = path === getFullPath(history.location);
      // Adds no entry, so that one step back is enough after a double tap. Keeps the state, since the app's start pushes the
      // current page again.
      if (isCurrent) replace(path, state === undefined ? history.location.state : state);
      else push(path, getState(to, state));
    },
    /** Goes back if the target is the previous entry, so that the history doesn't contain it twice. */
    replace: (to: To, state?: unknown) => {
      const path = getFullPath(to);
      const previousPath = pages[history.index - 1]?.path;
      const leadsBack = previousPath && path === getFullPath(previousPath) && path !== createPath(history.location);
      // Going back would keep the previous entry's state.
      if (state || !leadsBack) return replace(path, getState(to, state));
      history.go(-1);
      // The previous entry may contain the old language.
      if (path !== previousPath) replace(path, history.location.state);
    },
    /** Sets which pages `goBack` skips. */
    skipOnBack: (isPageSkipped: (pathname: string) => boolean) => {
      isSkipped = isPageSkipped;
    },
    /** Goes back to another page than the current one. Returns false if there is none. */
    goBack: () => {
      const currentPath = getFullPath(history.location);
      // The same page can come twice in a row, with skipped ones between.
      const index = getPages().findLastIndex(
        ({ path }) => path !== currentPath && !isSkipped(parsePath(path).pathname ?? '/'),
      );
      if (index >= 0) history.go(index - history.index);
      return index >= 0;
    },
    /** Returns the current page and those before, with paths in the current language. */
    getPages,
    hasComeBackFrom: (path: string) =>
      history.action === 'POP' && parsePath(pages[history.index + 1]?.path ?? '').pathname === getFullPath(path),
  });
}
