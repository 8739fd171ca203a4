import { list, number, type Read, record, text } from '@/core/http/readers';

/** A past sign-in. */
const authHistoryItem = record({
  _id: text(''),
  date: text(''),
  /** Type of client, such as "android_react_app". */
  platform: text(''),
  browser: text(''),
  country: text(''),
  ip: text(''),
});
export type AuthHistoryItem = Read<typeof authHistoryItem>;

export const authHistoryPage = record({ auth_history: list(authHistoryItem), page_count: number(0) });
