import { EInitDataServices } from '@/core/init-data/enums';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { sessionValues } from '@/platform/sessionValues';
import { go, history } from './history';
import { LocationManager } from './LocationManager';

const LOCATION_KEY = 'Symbol(LastLocations)';
const STATE_KEY = 'Symbol(LastLocationsState)';
const ENTRY_KEY = 'Symbol(LastLocationsEntry)';
const SECTION_KEY = 'Symbol(LastLocationsSection)';

/** Places to which nobody wants to return. */
const NEVER_REMEMBERED = [
  '/language',
  '/login',
  '/registration',
  '/pure-registration',
  '/recovery-password',
  '/pure-recovery-password',
  '/game/',
  '/game-iframe/',
];

const SECTIONS = [
  EInitDataServices.CASINO,
  EInitDataServices.LIVEDEALERS,
  EInitDataServices.SPORT,
  EInitDataServices.FINANCE,
] as const;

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
  if (NEVER_REMEMBERED.some((path) => location.startsWith(path))) return;

  const section = getCurrentSection(location, services);
  if (section) localStorageManager.setValue(SECTION_KEY, section);

  sessionValues.set(LOCATION_KEY, location);
  sessionValues.set(STATE_KEY, JSON.stringify(state ?? null));
  sessionValues.set(ENTRY_KEY, JSON.stringify({ index: history.index, key: history.location.key }));
}

/** The next player isn't led to where the one before has been. */
export function forgetLastLocation() {
  for (const key of [LOCATION_KEY, STATE_KEY, ENTRY_KEY]) sessionValues.delete(key);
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

/** Leaves a game for the last place, which is as the player left it while the history still has it; else for its path. */
export function returnToLastLocation() {
  const { index, key } = JSON.parse(sessionValues.get(ENTRY_KEY) ?? '{}');
  if (index < history.index) history.go(index - history.index);
  // Another game may have taken its place in the history.
  if (history.location.key !== key) go(sessionValues.get(LOCATION_KEY) ?? '/');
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
