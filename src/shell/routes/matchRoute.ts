import { EInitDataServices } from '@/core/init-data/enums';
import type { InitDataServices } from '@/core/init-data/records';
import { matchPath } from '@/core/routing/matchPath';
import type { RouteParams } from '@/core/routing/params';
import { decodeValue } from '@/platform/decodeValue';
import { type RouteRow, table } from './table';

const { SPORT, CASINO, LIVEDEALERS, FINANCE, SUPERMAIN } = EInitDataServices;

export interface RouteConditions {
  languages: string[];
  lang: string;
  services: InitDataServices;
  mainSection: string | null;
  isLogged: boolean;
}

export type ScreenName =
  (typeof table)[number]['screen'] | (typeof sections)[Section]['screen'] | 'SuperMainPage' | 'CmsPage';

export interface MatchedRoute
  extends Pick<RouteRow<ScreenName>, 'screen' | 'keepsSection' | 'staysMounted' | 'isForVisitors'> {
  params: RouteParams;
  /** Set if the screen is that of a section, such as the sportsbook. */
  section?: { name: EInitDataServices; url: string };
}

export function matchRoute(pathname: string, conditions: RouteConditions): MatchedRoute {
  // Rejects segments such as "constructor": screens use parameters as object keys.
  if (pathname.split('/').some((segment) => decodeValue(segment) in Object.prototype)) return NOT_FOUND;

  for (const row of table) {
    const params = isEnabled(row, conditions) && matchRow(row, pathname);
    if (params) return { ...row, params };
  }
  return matchFallback(pathname, conditions);
}

const isEnabled = (row: RouteRow, conditions: RouteConditions) =>
  !row.services || row.services.some((service) => conditions.services[service]);

/** Matches a row's paths, with or without a language prefix. Any segment counts as that prefix. */
function matchRow({ paths }: RouteRow, pathname: string) {
  for (const path of [...paths, ...paths.map((withoutLang) => `/:lang${withoutLang}`)]) {
    const params = matchPath(path, pathname);
    if (params) return params;
  }
}

/**
 * Returns the route of a path that isn't in the table: a section at its URL from init data, the home page or a CMS
 * page.
 */
function matchFallback(pathname: string, conditions: RouteConditions): MatchedRoute {
  const segments = pathname.split('/').filter(Boolean).map(decodeValue);
  // Here only a known language is a prefix: any other first segment is the name of a page.
  const langInPath = conditions.languages.find((slug) => slug.toLowerCase() === segments[0]?.toLowerCase());
  if (langInPath) segments.shift();
  // The server's texts link to the CMS page "faq" as "/page/faq".
  if (segments[0] === 'page' && segments.length > 1) segments.shift();
  const [pageName, ...tail] = segments;

  const home = pageName ? undefined : matchHome(conditions);
  return {
    ...(matchSection(segments, conditions) ?? home ?? CMS_PAGE),
    staysMounted: true,
    params: { lang: langInPath ?? conditions.lang, pageName, '*': tail.join('/') || undefined },
  };
}

type ScreenMatch = Pick<MatchedRoute, 'screen' | 'section'>;

const NOT_FOUND: MatchedRoute = { screen: 'Page404', params: {} };

const CMS_PAGE: ScreenMatch = { screen: 'CmsPage' };

const isSame = (path: string, url: string) => path === url;
const isUnder = (path: string, url: string) => isSame(path, url) || path.startsWith(`${url}/`);

/** Sections in order of precedence. */
const sections = {
  [SPORT]: { screen: 'SportPage', matches: isUnder },
  [CASINO]: { screen: 'CasinoHomePage', matches: isSame },
  [LIVEDEALERS]: { screen: 'LiveDealersPage', matches: isSame },
  // Any path that begins with the URL: "/trading-view" also belongs to "/trading".
  [FINANCE]: { screen: 'KestrixPage', matches: (path: string, url: string) => path.startsWith(url) },
} as const;

type Section = keyof typeof sections;

function matchSection(segments: string[], conditions: RouteConditions) {
  const path = `/${segments.join('/')}`;
  for (const section of Object.keys(sections) as Section[]) {
    const match = getSectionRoute(section, conditions);
    if (match?.section && sections[section].matches(path, match.section.url)) return match;
  }
}

function matchHome(conditions: RouteConditions): ScreenMatch | undefined {
  if (conditions.services[SUPERMAIN] && !conditions.isLogged) return { screen: 'SuperMainPage' };
  // Only these two sections can replace the casino as the home page.
  const homeSection = ([SPORT, LIVEDEALERS] as const).find((section) => section === conditions.mainSection);
  return (homeSection && getSectionRoute(homeSection, conditions)) ?? getSectionRoute(CASINO, conditions);
}

function getSectionRoute(section: Section, { services }: RouteConditions): ScreenMatch | undefined {
  const service = services[section];
  if (!service) return;
  const url = service.url?.replace(/(.)\/+$/, '$1'); // without trailing slashes
  return { screen: sections[section].screen, section: url ? { name: section, url } : undefined };
}
