export interface Country {
  name: string;
  /** ISO 3166-1, two letters. */
  code: string;
  /** The first calling code, without "+". */
  phoneCode: string;
}

/** What the app knows before the server's first answer. */
export interface GlobalRecord {
  API_URL: string;
  MEDIA_URL: string;
  STREAM_URL: string;
  STATIC_ROOT: string;
  ROOT_LANG: string;
  support_email: string;
  COUNTRIES_DATA: Country[];
  /** The port of the local game server. */
  staticServerPort: number;
  feature_flags: Record<string, boolean>;
  /** The record itself: every value can be read in both places. */
  initData: GlobalRecord;
  /** True while a sign-out request runs; all other requests wait. */
  LOGOUT_REQUESTS_BLOCKED?: boolean;
}

let record: GlobalRecord | undefined;

/** The global record as far as it stands. Reading it here builds nothing, so it is safe before a server is chosen. */
export function getGlobalRecord() {
  return record;
}

export function setGlobalRecord(newRecord: GlobalRecord) {
  record = newRecord;
  return newRecord;
}
