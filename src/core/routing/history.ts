import { createMemoryHistory, createPath, parsePath, type To } from 'history';
import { withoutQuery } from '@/core/log';
import { startPath } from '@/platform/startPath';
import { type LangSettings, LocationManager } from './LocationManager';

export type AppHistory = ReturnType<typeof createAppHistory>;

/** Holds the history that router, screens and workflows share. */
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

/** The shared history, for everything that `go` doesn't cover: the current location, going back, changing the query. */
export const history = historyInstance.instance;

interface GoOptions {
  /** Replaces the current entry, so that "back" doesn't return to it. */
  replace?: boolean;
  state?: unknown;
}

/** Navigates to a page: `go('/account/cashier')`. */
export const go = (to: string, { replace, state }: GoOptions = {}) =>
  history[replace ? 'replace' : 'push'](to || '/', state);

interface PathLanguage {
  lang?: string;
  rootLang?: string;
  langSettings?: LangSettings;
}

/**
 * Creates an in-memory history. Locations can be strings or objects. Their paths get the player's language, whether
 * they contain another one or none.
 */
export function createAppHistory(start: string) {
  const history = createMemoryHistory({ initialEntries: [start] });
  const { push, replace } = history;
  const places = [createPath(history.location)];
  history.listen(({ location }) => {
    places[history.index] = createPath(location);
  });
  let language: PathLanguage = {};
  // Changing only the query keeps the state.
  const stateFor = (to: To, state: unknown) =>
    state === undefined && typeof to !== 'string' && !to.pathname ? history.location.state : state;
  const toText = (to: To) => {
    const { pathname: here } = history.location;
    const place = parsePath(typeof to === 'string' ? to : createPath({ pathname: here, ...to }));
    const { lang, rootLang, langSettings } = language;
    const pathname = LocationManager.getLocationWithNewLang(place.pathname ?? here, lang, rootLang, langSettings);
    return createPath({ ...place, pathname });
  };

  return Object.assign(history, {
    /** Returns the complete path, with language and query. */
    createHref: toText,
    /** Sets the language for later paths. */
    setLanguage: (next: PathLanguage) => {
      language = next;
    },
    /**
     * As in browsers, navigating to the current location adds no entry, so a double tap doesn't need two steps back.
     */
    push: (to: To, state?: unknown) => {
      const place = toText(to);
      const move = place === createPath(history.location) ? replace : push;
      move(place, stateFor(to, state));
    },
    /** If the target is the previous entry, this goes back to it, so that its state is restored. */
    replace: (to: To, state?: unknown) => {
      const place = toText(to);
      const before = places[history.index - 1];
      const leadsBack = !state && before && place === toText(before) && place !== createPath(history.location);
      if (!leadsBack) return replace(place, stateFor(to, state));
      history.go(-1);
      // Its path may be in the old language.
      if (place !== before) replace(place, history.location.state);
    },
    goBack: () => history.go(-1),
  });
}
