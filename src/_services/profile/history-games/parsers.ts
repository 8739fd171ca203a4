/*
 * Gives each round its readable game name, looked up by `ext_id`, which is then dropped from the
 * round.
 */
import type { Read } from '@/core/http/readers';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import type { gameRoundsPage } from './records';

export const parseProfileHistoryGames = ({ rounds_history, game_names }: Read<typeof gameRoundsPage>) =>
  rounds_history.map(({ ext_id, ...round }) => ({ ...round, gameName: unescapeHtml(game_names[ext_id]) }));
