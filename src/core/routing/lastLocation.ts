import { EInitDataServices } from '@/core/init-data/enums';
import { localStorageManager } from '@/core/storage/localStorageManager';
import { sessionValues } from '@/platform/sessionValues';
import { forgetGameExits, storeGameExit } from './gameExit';
import { getNextPath } from './getNextPath';
import { LocationManager } from './LocationManager';

// Remembers the last page and its section (casino, sports and so on), to return there for example after a sign-in.

// Renaming a key would lose what is stored.
const LOCATION_KEY = 'Symbol(LastLocations)';
const STATE_KEY = 'Symbol(LastLocationsState)';
const SECTION_KEY = 'Symbol(LastLocationsSection)';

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

type Services = { readonly [Section in (typeof SECTIONS)[number]]?: unknown };

/** Called after each navigation, and after a reload for the pages before. */
export function checkAndSetLocation(
  pathname: string,
  services: Services | undefined,
  langs: readonly string[] | undefined,
  state?: unknown,
  index?: number,
) {
  const location = LocationManager.getLocationWithoutLang({
    location: pathname,
    langSettings: langs?.map((slug) => ({ slug })),
  });
  const isGame = startsWithAny(location, GAMES);
  const isSkipped = isGame || startsWithAny(location, NEVER_REMEMBERED);
  const section = getCurrentSection(location, services);
  const isSectionPage = Boolean(section) || location === '/';

  storeGameExit({ isGame, isRemembered: !isSkipped, isSectionPage }, index);
  if (section && !isSkipped) localStorageManager.setValue(SECTION_KEY, section);
  // The sign-in page's `state` is lost when the language changes, so the page to open next is stored.
  const last = isSkipped ? { path: getNextPath({ state }) } : { path: location, state };
  if (!last.path || startsWithAny(last.path, NEVER_REMEMBERED)) return;
  sessionValues.set(LOCATION_KEY, last.path);
  sessionValues.set(STATE_KEY, JSON.stringify(last.state ?? null));
}

/** The routes also accept languages that aren't offered, as in "/fr/login". */
const LANGUAGE_PREFIX = /^\/[a-z]{2}(-[a-z]{2,3})?(?=\/)/i;

function startsWithAny(location: string, paths: string[]) {
  const path = location.replace(LANGUAGE_PREFIX, '');
  return paths.some((start) => path.startsWith(start));
}

/** Called when another player may follow. The last section stays stored for the next visit. */
export function forgetLastLocation() {
  for (const key of [LOCATION_KEY, STATE_KEY]) sessionValues.delete(key);
  forgetGameExits();
}

export function getCurrentSection(path: string, services: Services | undefined) {
  const [pathname = ''] = path.split('?');
  const urls = SECTIONS.map((section) => (services?.[section] as { url?: string } | undefined)?.url);
  return urls.find((url) => url && (pathname === url || pathname.startsWith(`${url}/`))) ?? null;
}

/** Returns the path of the last page, or an empty text if there is none. */
export async function getRawLocationHistoryUrl() {
  return String(sessionValues.get(LOCATION_KEY) ?? '');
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
    state: JSON.parse(String(sessionValues.get(STATE_KEY) ?? 'null')),
  };
}
