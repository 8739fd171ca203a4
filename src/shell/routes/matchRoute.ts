import { EInitDataServices } from '@/core/init-data/enums';
import type { InitDataServices } from '@/core/init-data/records';
import { matchPath } from '@/core/routing/matchPath';
import type { RouteParams } from '@/core/routing/params';
import { decodeValue } from '@/platform/decodeValue';
import { type RouteRow, table } from './table';

const { SPORT, CASINO, LIVEDEALERS, FINANCE, SUPERMAIN } = EInitDataServices;

/** Everything besides the path that decides which route matches. */
export interface RouteInputs {
  languages: string[];
  lang: string;
  services: InitDataServices;
  mainSection: string | null;
  isLogged: boolean;
}

export interface MatchedRoute extends Pick<RouteRow, 'screen' | 'keepsSection' | 'goesOn'> {
  params: RouteParams;
  /** Set if the route is a section's home page. */
  section?: { section: EInitDataServices; url: string };
}

/** Returns the route of a path. */
export function matchRoute(pathname: string, inputs: RouteInputs): MatchedRoute {
  // Rejects segments such as "constructor": screens use parameters as object keys.
  if (pathname.split('/').some((segment) => decodeValue(segment) in Object.prototype)) return NOT_FOUND;

  for (const row of table) {
    const params = isOn(row, inputs) && matchRow(row, pathname);
    if (params) return { ...row, params };
  }
  return matchFallback(pathname, inputs);
}

const isOn = ({ gate }: RouteRow, { services }: RouteInputs) => !gate || gate.some((service) => services[service]);

/** Matches a row's paths, with or without a language prefix. */
function matchRow({ paths }: RouteRow, pathname: string) {
  for (const path of [...paths, ...paths.map((plain) => `/:lang${plain}`)]) {
    const params = matchPath(path, pathname);
    if (params) return params;
  }
}

/** For paths that are not in the table: a section (at the URL from init data), the home page, or a content page. */
function matchFallback(pathname: string, inputs: RouteInputs): MatchedRoute {
  const segments = pathname.split('/').filter(Boolean).map(decodeValue);
  const named = inputs.languages.find((slug) => slug.toLowerCase() === segments[0]?.toLowerCase());
  if (named) segments.shift();
  const [pageName, ...tail] = segments;

  const screen = matchSection(segments, inputs) ?? (pageName ? undefined : matchHome(inputs)) ?? PAGE;
  return {
    ...screen,
    goesOn: true,
    params: { lang: named ?? inputs.lang, pageName, '*': tail.join('/') || undefined },
  };
}

type Place = Pick<MatchedRoute, 'screen' | 'section'>;

const NOT_FOUND: MatchedRoute = { screen: 'Page404', params: {} };

const PAGE: Place = { screen: 'CmsPage' };

const isSame = (path: string, url: string) => path === url;
const isUnder = (path: string, url: string) => isSame(path, url) || path.startsWith(`${url}/`);

/** Sections in order of precedence. `owns` decides whether a path belongs to the section. */
const sections = {
  [SPORT]: { screen: 'SportPage', owns: isUnder },
  [CASINO]: { screen: 'CasinoHomePage', owns: isSame },
  [LIVEDEALERS]: { screen: 'LiveDealersPage', owns: isSame },
  [FINANCE]: { screen: 'KestrixPage', owns: (path: string, url: string) => path.startsWith(url) },
} as const;

type Section = keyof typeof sections;

function matchSection(segments: string[], inputs: RouteInputs) {
  const path = `/${segments.join('/')}`;
  for (const section of Object.keys(sections) as Section[]) {
    const place = getSectionRoute(section, inputs);
    if (place?.section && sections[section].owns(path, place.section.url)) return place;
  }
}

function matchHome(inputs: RouteInputs): Place | undefined {
  if (inputs.services[SUPERMAIN] && !inputs.isLogged) return { screen: 'SuperMainPage' };
  const main = ([SPORT, LIVEDEALERS] as const).find((section) => section === inputs.mainSection);
  return (main && getSectionRoute(main, inputs)) ?? getSectionRoute(CASINO, inputs);
}

function getSectionRoute(section: Section, { services }: RouteInputs): Place | undefined {
  const service = services[section];
  if (!service) return;
  const url = service.url?.replace(/(.)\/+$/, '$1');
  return { screen: sections[section].screen, section: url ? { section, url } : undefined };
}
