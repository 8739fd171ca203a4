import { boardPage, boardRowFields } from '@/_services/promotions/pageRecords';
import { unlessEmpty } from '@/_services/promotions/records';
import { asSent, list, type Read, record, required, text } from '@/core/http/readers';
import type { ByLang } from '@/core/media/types';
import { userStatus } from './records';

// Descriptions that the lobby doesn't need. It loads `records` with the first page, so these are separate.

const { rank, nick, is_you } = boardRowFields;
export const contestBoard = record({ leaderboard: list(record({ rank, nick, is_you })), pagination: boardPage });
export type ContestLeaderboardPage = Read<typeof contestBoard>;
export type ContestLeaderboardEntry = ContestLeaderboardPage['leaderboard'][number];

// Events

export const contestNews = record({
  slug: required(text()),
  user_status: unlessEmpty(userStatus),
  /** Given when the player has just qualified. */
  name: asSent<string | ByLang<string> | undefined>(),
});
export type ContestEvent = Read<typeof contestNews>;
