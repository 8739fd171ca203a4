import { EInitDataServices } from '@/core/init-data/enums';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { sessionValues } from '@/platform/sessionValues';
import { go, history } from './history';
import { LocationManager } from './LocationManager';

const LOCATION_KEY = 'Symbol(LastLocations)';
const STATE_KEY = 'Symbol(LastLocationsState)';
const SECTION_KEY = 'Symbol(LastLocationsSection)';

/** Places to which nobody wants to return. */
const NEVER_REMEMBERED = [
  '/language',
  '/login',
  '/registration',
  '/pure-registration',
  '/recovery-password',
  '/pure-recovery-password',
];

const GAMES = ['/game/', '/game-iframe/'];

const SECTIONS = [
  EInitDataServices.CASINO,
  EInitDataServices.LIVEDEALERS,
  EInitDataServices.SPORT,
  EInitDataServices.FINANCE,
] as const;

interface WayOut {
  /** The place in the history for which a game is left. */
  to?: number;
  /** A game has been opened since. */
  isPlaying?: boolean;
}

/** By place in the history. */
const waysOut: WayOut[] = [];

type Services = { readonly [Section in (typeof SECTIONS)[number]]?: unknown };

/** Remembers the place, given as path and query, and the section that it belongs to. */
export function checkAndSetLocation(
  pathname: string,
  services: Services | undefined,
  langs: readonly string[] | undefined,
  state?: unknown,
) {
  const location = LocationManager.getLocationWithoutLang({
    location: pathname,
    langSettings: langs?.map((slug) => ({ slug })),
  });
  const isAnyOf = (paths: string[]) => paths.some((path) => location.startsWith(path));
  const isGame = isAnyOf(GAMES);
  const isPassing = isGame || isAnyOf(NEVER_REMEMBERED);
  const section = getCurrentSection(location, services);

  const { index } = history;
  const before = waysOut[index - 1] ?? {};
  // Where a game itself has led, such as to the cashier, is no way out of it; the next lobby is.
  const isAside = before.isPlaying && !section && location !== '/';
  waysOut[index] = isPassing || isAside ? { ...before, isPlaying: before.isPlaying || isGame } : { to: index };

  if (isPassing) return;
  if (section) localStorageManager.setValue(SECTION_KEY, section);

  sessionValues.set(LOCATION_KEY, location);
  sessionValues.set(STATE_KEY, JSON.stringify(state ?? null));
}

/** The next player isn't led to where the one before has been. */
export function forgetLastLocation() {
  for (const key of [LOCATION_KEY, STATE_KEY]) sessionValues.delete(key);
  waysOut.length = 0;
}

/** The address of the section that a path belongs to. */
export function getCurrentSection(path: string, services: Services | undefined) {
  const [place = ''] = path.split('?');
  const urls = SECTIONS.map((section) => (services?.[section] as { url?: string } | undefined)?.url);
  return urls.find((url) => url && (place === url || place.startsWith(`${url}/`))) ?? null;
}

export async function getRawLocationHistoryUrl() {
  return sessionValues.get(LOCATION_KEY) ?? '';
}

/** Leaves a game for the place from which it was opened, as the player left it; who came by a link gets to the lobby. */
export function leaveGame(lobby = '/') {
  const { to } = waysOut[history.index] ?? {};
  if (to === undefined) go(lobby, { replace: true });
  else history.go(to - history.index);
}

export async function getLocationHistoryUrl() {
  return (await getRawLocationHistoryUrl()) || '/';
}

export async function getRawLocationSectionUrl() {
  return (await localStorageManager.getValue(SECTION_KEY)) || undefined;
}

export async function getLocationSectionUrl(url: string | undefined, fallback: string) {
  return url || (await getRawLocationSectionUrl()) || fallback;
}

export async function getLocationHistoryItem(): Promise<{ url: string; state: unknown }> {
  return {
    url: await getLocationHistoryUrl(),
    state: JSON.parse(sessionValues.get(STATE_KEY) ?? 'null'),
  };
}
