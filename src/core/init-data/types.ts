import type { features } from './features';
import type { fullResponseFields, sharedFields } from './fields';
import type { ServerInitData } from './records';

/** The server's fields under the names that the state has for them. */
type Renamed<Fields extends Record<string, keyof ServerInitData>> = {
  -readonly [Field in keyof Fields]: ServerInitData[Fields[Field]];
};

interface ConvertedFields {
  remoteCountryCode?: string;
  cashbackSettings: {
    minValues?: ServerInitData['cashback_min_values'];
    nextData?: ServerInitData['cashback_next_date'];
  };
  socketIO: { url?: string; path?: string };
  seals: { apg?: string; emg?: string; anj?: string };
  /** Country codes in lower case. */
  phoneSettings: { defaultCountryCode?: string; excludeCountries: string[]; includeCountries: string[] };
  _jsapi: NonNullable<ServerInitData['_jsapi']>;
}

export interface InitDataRecord
  extends Renamed<typeof sharedFields>,
    Renamed<typeof fullResponseFields>,
    ConvertedFields {}

export type Features = typeof features;

export interface InitDataState extends InitDataRecord {
  meta: {
    /** True if the server doesn't allow visitors from this country. */
    notAllowed: boolean;
  };
  features: Features;
}
