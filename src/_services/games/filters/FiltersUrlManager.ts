type Filters = Map<string, Set<string>>;

/** Groups whose values are a range. A single value is both its start and end. */
const RANGES = ['minimal_bet', 'volatility'];

/** Selected filters, converted from and to a URL: "minimal_bet-is-100-or-5000/volatility-is-2-or-3/". */
export class FiltersUrlManager {
  private readonly GROUP_SEPARATOR = '-is-';
  private readonly VALUES_SEPARATOR = '-or-';
  private readonly URL_SEPARATOR = '/';
  private defaultState: Filters = new Map();
  private defaultUrl = '';

  constructor(url = '') {
    this.setNewValueFromString(url);
  }

  /** Sorts the groups, so that the same filters always have the same URL. */
  getUrl() {
    const segments = this.defaultUrl.split(this.URL_SEPARATOR).filter(Boolean).sort();
    return segments.map((segment) => segment + this.URL_SEPARATOR).join('');
  }

  getManagerState() {
    return this.defaultState;
  }

  getValuesBySlag(slug: string) {
    return this.defaultState.get(slug);
  }

  _setDefaultUrl() {
    this.defaultUrl = this.getDataAsStringFromMap();
  }

  setNewStateFromMap(filters: Filters) {
    this.defaultState = new Map([...filters].map(([slug, values]) => [slug, new Set(values)]));
    this._setDefaultUrl();
  }

  setValueBySlug(slug: string, value: string) {
    this.defaultState.set(slug, (this.defaultState.get(slug) ?? new Set()).add(value));
    this._setDefaultUrl();
  }

  /** Also accepts URLs with spaces in place of hyphens. */
  setNewValueFromString(text: string) {
    this.setNewStateFromMap(this.parseUrl(text.replaceAll(' ', '-')));
  }

  /** Empties the group but keeps it: requests then contain an empty list for it. */
  removeValuesBySlug(slug: string) {
    this.defaultState.get(slug)?.clear();
    this._setDefaultUrl();
  }

  removeValue(slug: string, value: string) {
    this.defaultState.get(slug)?.delete(value);
    this._setDefaultUrl();
  }

  removeAllValues() {
    this.defaultState.clear();
    this._setDefaultUrl();
  }

  /** Skips invalid segments, since players can edit the URL. */
  parseUrl(url = this.getUrl()): Filters {
    const filters: Filters = new Map();
    for (const segment of url.split(this.URL_SEPARATOR).sort()) {
      const [slug, values] = segment.split(this.GROUP_SEPARATOR);
      if (slug && values) filters.set(slug, new Set(values.split(this.VALUES_SEPARATOR)));
    }
    return filters;
  }

  getDataAsStringFromMap(filters = this.defaultState) {
    return [...filters]
      .filter(([, values]) => values.size > 0)
      .map(([slug, values]) => slug + this.GROUP_SEPARATOR + [...values].join(this.VALUES_SEPARATOR))
      .map((segment) => segment + this.URL_SEPARATOR)
      .join('');
  }

  /** Returns the filters in the format of requests. */
  getDataAsObjectFromMap(filters = this.defaultState): Record<string, string[]> {
    return Object.fromEntries(
      [...filters].map(([slug, values]) => {
        const list = [...values];
        return [slug, RANGES.includes(slug) && list.length === 1 ? [...list, ...list] : list];
      }),
    );
  }
}
