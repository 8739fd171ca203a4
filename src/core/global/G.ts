import { settings } from '@/core/settings';
import { getApiUrl } from './apiUrl';

export interface Country {
  name: string;
  /** ISO 3166-1, two letters. */
  code: string;
  /** The first calling code, without "+". */
  phoneCode: string;
}

const record = {
  get API_URL() {
    return getApiUrl();
  },
  get MEDIA_URL() {
    return getApiUrl();
  },
  get STREAM_URL() {
    return `${getApiUrl()}/stream`;
  },
  get STATIC_ROOT() {
    return `${getApiUrl()}/static/`;
  },
  ROOT_LANG: 'en',
  support_email: settings.supportEmail,
  /** `app/store` fills in the list after the start. */
  COUNTRIES_DATA: [] as Country[],
  staticServerPort: 1234,
  feature_flags: {} as Record<string, boolean>,
  /** True while a sign-out request runs, for which other requests wait. */
  LOGOUT_REQUESTS_BLOCKED: false,
};

/** Global values that don't come from the server. `G.initData` is the same record. */
export const G = Object.assign(record, { initData: record });
