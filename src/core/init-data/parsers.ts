/*
 * Converts the server's init data into fields of the stored record. Shared fields are read from
 * each response, the rest only if `init` is set. Keys that the server left out still appear in the
 * result as undefined, so spreading it over a stored record clears those fields.
 */
import { fullResponseFields, sharedFields } from './fields';
import type { InitDataMeta, ServerInitData } from './records';
import type { InitDataRecord } from './types';

export function parseInitData({
  data,
  init,
}: {
  data: Partial<ServerInitData>;
  /** Whether `data` is complete. From a partial update, only the shared fields are read. */
  init?: boolean;
}): Partial<InitDataRecord> {
  return {
    ...renameFields(data, sharedFields),
    ...(init && { ...renameFields(data, fullResponseFields), ...convertFields(data) }),
  };
}

export function parseInitMeta(meta: InitDataMeta) {
  return { notAllowed: meta.not_allowed };
}

/**
 * `fields` maps each stored name to the server's key: with `lang` mapped to `LANG`, `{ LANG: 'de'
 * }` gives `{ lang: 'de' }`.
 */
function renameFields(
  data: Partial<ServerInitData>,
  fields: Record<string, keyof ServerInitData>,
): Partial<InitDataRecord> {
  return Object.fromEntries(Object.entries(fields).map(([field, key]) => [field, data[key]]));
}

/**
 * Covers fields that need more than a new name. `||` makes an empty `iso` fall back to
 * `remote_country_code` too.
 */
function convertFields(data: Partial<ServerInitData>) {
  return {
    remoteCountryCode: data.geo_ip?.iso || data.remote_country_code,
    cashbackSettings: { minValues: data.cashback_min_values, nextData: data.cashback_next_date },
    socketIO: { url: data.SOCKETIO_URL, path: data.SOCKETIO_PATH },
    seals: { apg: data.apg_seal_id, emg: data.emg_seal_id, anj: data.anj_seal_id },
    phoneSettings: {
      // Unlike `remoteCountryCode`, this doesn't use `geo_ip`.
      defaultCountryCode: data.remote_country_code?.toLowerCase(),
      excludeCountries: lowerCase(data.phone_iso_exclude),
      includeCountries: lowerCase(data.phone_iso_only),
    },
    _jsapi: data._jsapi ?? {},
  };
}

/**
 * An absent list becomes an empty one, so readers of the phone settings can skip the check for
 * undefined.
 */
const lowerCase = (codes?: string[]) => codes?.map((code) => code.toLowerCase()) ?? [];
