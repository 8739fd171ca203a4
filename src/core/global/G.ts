import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { settings } from '@/core/settings';
import { getApiUrl } from './apiUrl';
import { type GlobalRecord, setGlobalRecord } from './globalRecord';

dayjs.extend(utc);

const apiUrl = getApiUrl();

const record = {
  API_URL: apiUrl,
  MEDIA_URL: apiUrl,
  STREAM_URL: `${apiUrl}/stream`,
  STATIC_ROOT: `${apiUrl}/static/`,
  ROOT_LANG: 'en',
  support_email: settings.supportEmail,
  // `app/store` fills in the list after the start.
  COUNTRIES_DATA: [],
  staticServerPort: 1234,
  feature_flags: {},
} as Omit<GlobalRecord, 'initData'> as GlobalRecord;
// Adds the field that is missing above: `G.initData.API_URL` has to work as well as `G.API_URL`.
record.initData = record;

/**
 * The global record. It contains the URL of the chosen server, so don't import this module before a server is chosen.
 */
export const G = setGlobalRecord(record);
