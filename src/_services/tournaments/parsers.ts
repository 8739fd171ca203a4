/*
 * Converts rounds and leaderboard rows from the server's field names and formats to those that the
 * store and the screens use. Texts and images become values by language, while amounts are copied
 * without conversion. The functions return new objects and leave the response unchanged, but a
 * round also records the time of parsing, so parse it when it arrives.
 */
import { parseGamesSearch } from '@/_services/games/parsers';
import { EAllPromoType } from '@/_services/promotions/enums';
import { getDayOfServerDate } from '@/core/date/serverDate';
import { parseImageByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { ParserArguments } from '@/core/media/selectors';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { ServerTournament, TournamentLeaderboardEntry } from './records';
import type { Tournament } from './types';

export function parseTournament(
  round: ServerTournament,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): Tournament {
  // B2B2 gets square images (400x400 and 300x300), every other layout wide ones (1228x400 and
  // 672x220).
  const isSquare = layoutVersion === ELayoutVersion.B2B2;

  return {
    _id: round._id,
    slug: round.slug,
    name: parseTextByLang(round.name),
    description: parseTextByLang(round.description),
    background: round.background || 'gradient-1',
    image2x: parseImageByLang(round.image_id, isSquare ? '400x400' : '1228x400', mediaUrl),
    widgetImage: parseImageByLang(round.image_icon_id, isSquare ? '300x300' : '672x220', mediaUrl),
    currentState: round.current_state,
    nextStateCounter: round.next_state_counter,
    finishDate: getDayOfServerDate(round.finish_date),
    games: parseGamesSearch(round.games, mediaUrl, layoutVersion, sportUrl),
    minBet: round.min_bet,
    prizeFundAmount: round.prize_fund_amount,
    // The displayed fund grows from this time on.
    prizeFundReceivedAt: Date.now(),
    prizeFundType: round.prize_fund_type,
    bankPeriod: round.bank_period,
    bankAnimation: round.bank_animation,
    bankDelta: round.bank_delta,
    boosters: round.boosters,
    formula: round.formula,
    formulas: round.formulas,
    scoreMap: round.score_map,
    topPrizes: round.top_prizes,
    totalWinners: round.total_winners,
    participants: round.total_participants,
    previousRounds: round.previous_rounds,
    userStatus: round.user_status,
    leaderboard_types: round.leaderboard_types,
    promo_type: EAllPromoType.TOURNAMENT,
  };
}

/**
 * `values` are passed on by position, so their order has to match the parameters of
 * `parseTournament` after `round`.
 */
export const parseTournaments = (rounds: ServerTournament[], ...values: ParserArguments) =>
  rounds.map((round) => parseTournament(round, ...values));

/**
 * Any falsy booster, such as null or an empty text, becomes undefined, so readers have one form of
 * "no booster" to check.
 */
export const parseLeadBoardByTournamentSlug = (rows: TournamentLeaderboardEntry[]): TournamentLeaderboardEntry[] =>
  rows.map((row) => ({ ...row, nick: unescapeHtml(row.nick), booster: row.booster || undefined }));
