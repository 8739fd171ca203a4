import { createMemoryHistory, createPath, parsePath, type To } from 'history';
import { withoutQuery } from '@/core/log';
import { openOrAlert } from '@/platform/openOrAlert';
import { startPath } from '@/platform/startPath';
import { type LangSettings, LocationManager } from './LocationManager';
import { readLink } from './readLink';

export type AppHistory = ReturnType<typeof createAppHistory>;

/** Holds the history that router, screens and sagas share, and logs its changes. */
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

export const historyInstance = new HistoryWrapper(createAppHistory(startPath));

/** The shared history, for reading the location, going back and changing the query. To open a page, use `go`. */
export const history = historyInstance.instance;

interface GoOptions {
  /** Replaces the current entry, so that "back" doesn't return to it. */
  replace?: boolean;
  state?: unknown;
}

/**
 * Navigates to a page: `go('/account/cashier')`. The server's menus and notices may also contain the full URL of a
 * page, or a link that leaves the app: to a website, a PDF document or an e-mail address. Invalid links lead to "/".
 */
export function go(to: string, { replace, state }: GoOptions = {}) {
  const link = /^[a-z]+:|\.pdf\b/i.test(to) ? readLink(to) : { to };
  if (link && 'address' in link) openOrAlert(link.address);
  else history[replace ? 'replace' : 'push'](link?.to || '/', state);
}

interface PathLanguage {
  lang?: string;
  /** The language whose paths have no prefix such as "/de". */
  rootLang?: string;
  langSettings?: LangSettings;
}

/**
 * Creates an in-memory history that adds the player's language to each path, or replaces the language that the path
 * contains.
 */
export function createAppHistory(start: string) {
  const history = createMemoryHistory({ initialEntries: [start] });
  const { push, replace } = history;
  /** The path of each entry, by its index. */
  const paths = [createPath(history.location)];
  history.listen(({ location }) => {
    paths[history.index] = createPath(location);
  });
  let language: PathLanguage = {};
  /** Keeps the current state if only the query changes. */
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

  return Object.assign(history, {
    /** Returns the complete path, with language and query. */
    createHref: getFullPath,
    /** Sets the language for later paths. */
    setLanguage: (next: PathLanguage) => {
      language = next;
    },
    /**
     * As in browsers, navigating to the current location adds no entry, so a double tap doesn't need two steps back.
     */
    push: (to: To, state?: unknown) => {
      const path = getFullPath(to);
      const isCurrent = path === createPath(history.location);
      if (isCurrent) replace(path, getState(to, state));
      else push(path, getState(to, state));
    },
    /** Goes back if the target is the previous entry, so that the history doesn't contain it twice. */
    replace: (to: To, state?: unknown) => {
      const path = getFullPath(to);
      const previousPath = paths[history.index - 1];
      // If the current entry already has the target's path, there is no need to go back.
      const leadsBack = previousPath && path === getFullPath(previousPath) && path !== createPath(history.location);
      // Going back keeps the previous entry's state, so with a new `state` the current one is replaced.
      if (state || !leadsBack) return replace(path, getState(to, state));
      history.go(-1);
      // The previous entry may contain the old language.
      if (path !== previousPath) replace(path, history.location.state);
    },
    goBack: () => history.go(-1),
    /** Whether the player has just gone back from this path, with any query. */
    hasComeBackFrom: (path: string) =>
      history.action === 'POP' && parsePath(paths[history.index + 1] ?? '').pathname === getFullPath(path),
  });
}
