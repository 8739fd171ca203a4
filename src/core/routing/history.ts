import { createMemoryHistory, createPath, parsePath, type To } from 'history';
import { withoutQuery } from '@/core/log';
import { startPath } from '@/platform/startPath';
import { type LangSettings, LocationManager } from './LocationManager';

export type AppHistory = ReturnType<typeof createAppHistory>;

/** Holds the one history that the router, the screens and the workflows share. */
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

/** For what `go` doesn't say: where the player is now, the step back, another query of the same place. */
export const history = historyInstance.instance;

interface GoOptions {
  /** The player doesn't come back to the place that they leave. */
  replace?: boolean;
  state?: unknown;
}

/** `go('/account/cashier');` moves to a page of the app, from screens and workflows alike. */
export const go = (to: string, { replace, state }: GoOptions = {}) =>
  history[replace ? 'replace' : 'push'](to || '/', state);

interface PathLanguage {
  lang?: string;
  rootLang?: string;
  langSettings?: LangSettings;
}

/**
 * An in-memory history; a place may be written as a text, or as a record with its query in either member. Whatever
 * language it names, or none, its path becomes one of the player's language.
 */
export function createAppHistory(start: string) {
  const history = createMemoryHistory({ initialEntries: [start] });
  const { push, replace } = history;
  const places = [createPath(history.location)];
  history.listen(({ location }) => {
    places[history.index] = createPath(location);
  });
  let language: PathLanguage = {};
  // Another query of the same place still leads where its state says.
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
    /** The whole path of a place. */
    createHref: toText,
    /** The language of all paths from now on. */
    setLanguage: (next: PathLanguage) => {
      language = next;
    },
    /** As in a browser, the place where the player already is comes only once: a second tap needs no second "back". */
    push: (to: To, state?: unknown) => {
      const place = toText(to);
      const move = place === createPath(history.location) ? replace : push;
      move(place, stateFor(to, state));
    },
    /** Who is led back to the place before gets there itself, as they left it. */
    replace: (to: To, state?: unknown) => {
      const place = toText(to);
      const before = places[history.index - 1];
      const leadsBack = !state && before && place === toText(before) && place !== createPath(history.location);
      if (!leadsBack) return replace(place, stateFor(to, state));
      history.go(-1);
      // It may have been written in another language.
      if (place !== before) replace(place, history.location.state);
    },
    goBack: () => history.go(-1),
  });
}
