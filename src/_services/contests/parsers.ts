/*
 * Turns server records of contests into the form that the app stores. Images, texts, dates and
 * games are resolved with the media settings, which the sagas select and pass in. The player's
 * sums are left alone there; `parseContestUserStatus` converts them when the reducer applies a
 * realtime update.
 */
import { parseGamesSearch } from '@/_services/games/parsers';
import { EAllPromoType } from '@/_services/promotions/enums';
import { getDayOfServerDate } from '@/core/date/serverDate';
import type { ExchangeRates } from '@/core/exchange-rates/types';
import { parseImageByLang, parseTextByLang, toUserCurrency } from '@/core/media/mediaParseHelpers';
import type { ParserArguments } from '@/core/media/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { ContestLeaderboardEntry, ContestUserStatus, ServerContest } from './records';
import type { Contest } from './types';

export function parseContest(
  contest: ServerContest,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): Contest {
  // Decides the image sizes: for `image2x`, `B2B2` gets 400x400 and other layouts get 614x200.
  const isSquare = layoutVersion === ELayoutVersion.B2B2;

  // `prize` stays keyed by language and is resolved where it is shown. `userStatus` keeps its
  // `currency`, which `useBetsCurrency` needs to label the sums. An empty finish day becomes null.
  return {
    background: contest.background,
    completion: contest.completion,
    currentRound: contest.current_round,
    currentState: contest.current_state,
    finishDate: getDayOfServerDate(contest.finish_date) || null,
    games: parseGamesSearch(contest.games, mediaUrl, layoutVersion, sportUrl),
    image2x: parseImageByLang(contest.image_id, isSquare ? '400x400' : '614x200', mediaUrl),
    imageSrc: parseImageByLang(contest.image_icon_id, isSquare ? '300x300' : '672x220', mediaUrl),
    lateQualification: contest.late_qualification,
    name: parseTextByLang(contest.name),
    nextStateCounter: contest.next_state_counter,
    participants: contest.total_participants,
    prize: contest.prize,
    promo_type: EAllPromoType.CONTEST,
    qualifiedPlayers: contest.qualified_players,
    roundDuration: contest.round_duration,
    rules: parseTextByLang(contest.rules),
    slug: contest.slug,
    startRoundDuration: contest.start_round_duration,
    totalFinalists: contest.total_finalists,
    userStatus: contest.user_status,
  };
}

/**
 * `values` holds the media URL, the layout version and the sport URL, in the order of
 * `parseContest`'s parameters. They apply to the whole list.
 */
export const parseContests = (contests: ServerContest[], ...values: ParserArguments) =>
  contests.map((contest) => parseContest(contest, ...values));

/** Removes `qualified`, so that the store holds only what the app uses. */
export const parseContestLeaderboard = (
  rows: (ContestLeaderboardEntry & { qualified?: boolean })[],
): ContestLeaderboardEntry[] => rows.map(({ qualified, ...row }) => row);

/**
 * Converts the sums to the currency of the player's games (`destination`), and removes `currency`. Until the exchange
 * rates are loaded, returns the status unchanged. If the rate of a currency is missing, the sums are NaN, and the
 * reducer keeps the previous ones.
 */
export function parseContestUserStatus(
  status: ContestUserStatus,
  destination: string | undefined,
  { base = '', multiplier = 1, rates = {} }: Partial<ExchangeRates> = {},
): ContestUserStatus {
  // The source currency is split off, because it would be a wrong label for the converted sums.
  const { currency: source, ...withoutCurrency } = status;
  // The status keeps its `currency` here, so the sums can still be shown in the currency they were
  // sent in.
  if (!destination || !source || !base) return status;
  // With EUR as the base and a USD rate of 0.5, a sum of 1000 in USD becomes 500 in EUR.
  const convert = (amount: number) => toUserCurrency({ amount, source, destination, base, multiplier, rates });
  return {
    ...withoutCurrency,
    current_bets_sum: convert(status.current_bets_sum),
    target_bets_sum: convert(status.target_bets_sum),
  };
}
