interface MakeUrlOptions {
  to?: string;
  lang?: string;
  /** Its paths carry no prefix. */
  rootLang?: string;
}

/** Languages that a path can begin with. */
type LangSettings = readonly { slug: string }[];

interface WithoutLangOptions {
  location?: string;
  withoutSearch?: boolean;
  withoutFirstSeparator?: boolean;
  addSeparatorToEnd?: boolean;
  langSettings?: LangSettings;
}

/** In-app paths begin with the language, "/ru/casino", unless it is the root language. */
export class LocationManager {
  static makeUrl({ to = '/', lang, rootLang }: MakeUrlOptions) {
    const [path = '', rest = ''] = to.split(/(?=[?#].*)/s);
    const prefix = lang && lang !== rootLang ? `/${lang}` : '';
    return (prefix + joinSlashes(path).replace(/\/$/, '') || '/') + rest;
  }

  static getLocationWithoutLang({
    location = '',
    withoutSearch = false,
    withoutFirstSeparator = false,
    addSeparatorToEnd = false,
    langSettings = [],
  }: WithoutLangOptions) {
    const [path = '', query] = location.split('?');
    const search = withoutSearch || !query ? '' : `?${query}`;

    const [first, ...others] = joinSlashes(path).slice(1).split('/');
    const hasLanguage = langSettings.some(({ slug }) => slug === first);
    const place = (withoutFirstSeparator ? '' : '/') + (hasLanguage ? others : [first, ...others]).join('/');

    return place + (addSeparatorToEnd && !search && !place.endsWith('/') ? '/' : '') + search;
  }

  /** The same place in another language. */
  static getLocationWithNewLang(location: string, lang?: string, rootLang?: string, langSettings?: LangSettings) {
    return LocationManager.makeUrl({
      to: LocationManager.getLocationWithoutLang({ location, langSettings }),
      lang,
      rootLang,
    });
  }

  static locationSearchToQuery(search: string | undefined, key: string): string | undefined;
  static locationSearchToQuery(search: string | undefined): Record<string, string> | '';
  static locationSearchToQuery(search: string | undefined, key?: string) {
    if (!search) return '';

    const query: Record<string, string> = Object.fromEntries(
      search
        .replace(/^\?/, '')
        .split('&')
        .map((piece) => {
          const [name = '', ...value] = piece.split('=');
          return [name, decode(value.join('='))];
        }),
    );
    return key === undefined ? query : query[key];
  }
}

/** One "/" in front, and none doubled. */
function joinSlashes(path: string) {
  return `/${path}`.replace(/\/+/g, '/');
}

function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
