export interface Country {
  name: string;
  /** ISO 3166-1, two letters. */
  code: string;
  /** The first calling code, without "+". */
  phoneCode: string;
}

/** Data that is available before the server's first response. */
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
  /** The record itself: `G.initData.API_URL` is the same as `G.API_URL`. */
  initData: GlobalRecord;
  /** True while a sign-out request runs. Other requests wait, except `getDataRaw` and `postDataRaw`. */
  LOGOUT_REQUESTS_BLOCKED?: boolean;
}

let record: GlobalRecord | undefined;

/** Undefined until `G.ts` has created the record, which needs the URL of the chosen server. */
export function getGlobalRecord() {
  return record;
}

export function setGlobalRecord(newRecord: GlobalRecord) {
  record = newRecord;
  return newRecord;
}
