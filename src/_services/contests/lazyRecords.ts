import { boardPage, boardRowFields } from '@/_services/promotions/lazyRecords';
import { byLang, unlessEmpty } from '@/_services/promotions/records';
import { list, optional, type Read, type Reader, record, required, text } from '@/core/http/readers';
import type { ByLang } from '@/core/media/types';
import { userStatus } from './records';

// Schemas that the lobby doesn't need. They are separate from `records.ts` to keep them out of the initial bundle.

const { rank, nick, is_you } = boardRowFields;
export const contestBoard = record({ leaderboard: list(record({ rank, nick, is_you })), pagination: boardPage });
export type ContestLeaderboardPage = Read<typeof contestBoard>;
export type ContestLeaderboardEntry = ContestLeaderboardPage['leaderboard'][number];

// Realtime events

const textOrByLang: Reader<string | ByLang<string> | undefined> = (value, name) =>
  typeof value === 'object' ? unlessEmpty(byLang)(value, name) : text()(value, name);

export const contestEvent = record({
  slug: required(text()),
  user_status: unlessEmpty(userStatus),
  /** Name of the contest. Only sent when the player has just qualified. */
  name: optional(textOrByLang),
});
export type ContestEvent = Read<typeof contestEvent>;
