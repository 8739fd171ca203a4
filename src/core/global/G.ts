import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { settings } from '@/core/settings';
import { getApiUrl } from './apiUrl';
import { type GlobalRecord, setGlobalRecord } from './globalRecord';

dayjs.extend(utc);

const apiUrl = getApiUrl();

const seed = {
  API_URL: apiUrl,
  MEDIA_URL: apiUrl,
  STREAM_URL: `${apiUrl}/stream`,
  STATIC_ROOT: `${apiUrl}/static/`,
  ROOT_LANG: 'en',
  support_email: settings.supportEmail,
  // They come with the features.
  COUNTRIES_DATA: [],
  staticServerPort: 1234,
  feature_flags: {},
} as Omit<GlobalRecord, 'initData'> as GlobalRecord;
seed.initData = seed;

/**
 * The global record. Loading this module freezes the chosen server's address in it, so nothing that runs before the
 * choice may import it.
 */
export const G = setGlobalRecord(seed);
