/** Fields that contain ids, besides those whose name says so. */
const idFields = [
  'game_session',
  'bonustransaction',
  'btr',
  'document_type',
  'document_md5',
  'payment_method',
  'receiver',
  'sender',
];
/** Objects whose keys are ids. */
const keyedByIds = ['game_names'];
/** The values of game filters. The app keeps the selected ones in its URL, so their ids come back as texts. */
const FILTER_VALUES = 'values';

const isIdField = (name: string) => /^g?id$|_ids?$/.test(name) || idFields.includes(name);

/** Well above all amounts, and below all times. */
const FIRST_NUMBER = 700_000_001;

/**
 * Replaces the server's ids by numbers in everything that it sends, and these numbers by its ids in everything that it
 * receives. In JSON, an id that the app has turned into a text isn't recognised. URLs and forms contain only texts.
 */
export class NumericIds {
  private ids: (string | number)[] = [];
  private numbers = new Map<unknown, number>();

  /** Tests may send events with ids from an earlier response, so these are replaced first. */
  write = (data: unknown): unknown => this.writePart(this.read(data && JSON.parse(JSON.stringify(data))));

  read = (data: unknown): unknown => {
    if (typeof data === 'number') return this.ids[data - FIRST_NUMBER] ?? data;
    if (!data || typeof data !== 'object') return data;
    if (Array.isArray(data)) return data.map(this.read);
    return Object.fromEntries(Object.entries(data).map(([key, part]) => [key, this.read(part)]));
  };

  readText = (text: string) =>
    text.replace(/\b7\d{8}\b/g, (number) => encodeURI(String(this.ids[Number(number) - FIRST_NUMBER] ?? number)));

  private writePart(value: unknown, isId = false, hasIdKeys = false): unknown {
    if (Array.isArray(value)) return value.map((item) => this.writePart(item, isId));
    if (value && typeof value === 'object') {
      const entries = Object.entries(value).map(([key, part]) => [
        hasIdKeys ? this.numberOf(key) : key,
        key === FILTER_VALUES ? part : this.writePart(part, isId || isIdField(key), keyedByIds.includes(key)),
      ]);
      return Object.fromEntries(entries);
    }
    return isId && (typeof value === 'number' || (typeof value === 'string' && value)) ? this.numberOf(value) : value;
  }

  private numberOf(id: string | number) {
    if (!this.numbers.has(id)) this.numbers.set(id, FIRST_NUMBER + this.ids.push(id) - 1);
    return this.numbers.get(id);
  }
}
