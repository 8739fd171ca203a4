import { EInitDataServices } from '@/core/init-data/enums';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { sessionValues } from '@/platform/sessionValues';
import { go, history } from './history';
import { LocationManager } from './LocationManager';

const LOCATION_KEY = 'Symbol(LastLocations)';
const STATE_KEY = 'Symbol(LastLocationsState)';
const SECTION_KEY = 'Symbol(LastLocationsSection)';

/** Pages to which the player should never be sent back. */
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
  /** Index of the history entry to return to when the player leaves the game. */
  to?: number;
  /** Whether a game has been opened since that entry. */
  isPlaying?: boolean;
}

/** By index in the history. */
const waysOut: WayOut[] = [];

type Services = { readonly [Section in (typeof SECTIONS)[number]]?: unknown };

/** Stores the current location, and the section that it belongs to. */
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
  // Pages opened from within a game, such as the cashier, are not where leaving the game leads. The next lobby is.
  const isAside = before.isPlaying && !section && location !== '/';
  waysOut[index] = isPassing || isAside ? { ...before, isPlaying: before.isPlaying || isGame } : { to: index };

  if (isPassing) return;
  if (section) localStorageManager.setValue(SECTION_KEY, section);

  sessionValues.set(LOCATION_KEY, location);
  sessionValues.set(STATE_KEY, JSON.stringify(state ?? null));
}

/** Called when the player changes. */
export function forgetLastLocation() {
  for (const key of [LOCATION_KEY, STATE_KEY]) sessionValues.delete(key);
  waysOut.length = 0;
}

/** Returns the URL of the section that a path belongs to. */
export function getCurrentSection(path: string, services: Services | undefined) {
  const [place = ''] = path.split('?');
  const urls = SECTIONS.map((section) => (services?.[section] as { url?: string } | undefined)?.url);
  return urls.find((url) => url && (place === url || place.startsWith(`${url}/`))) ?? null;
}

export async function getRawLocationHistoryUrl() {
  return sessionValues.get(LOCATION_KEY) ?? '';
}

/** Goes back to the page from which the game was opened, or to the lobby if there is none. */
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
