import { parseEach } from '@/core/http/parseEach';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { GameRound, ServerHistoryGames } from './types';

export const parseProfileHistoryGames = ({ rounds_history, game_names }: ServerHistoryGames): GameRound[] =>
  parseEach(rounds_history, ({ _id, win, bet, date, ext_id, currency }) => ({
    _id,
    win,
    bet,
    date,
    gameName: unescapeHtml(game_names?.[ext_id]),
    currency,
  }));
