import { parseGamesSearch } from '@/_services/games/parsers';
import type { ServerGame } from '@/_services/games/types';
import { EAllPromoType } from '@/_services/promotions/enums';
import { dayOfServerDate } from '@/core/date/serverDate';
import type { ExchangeRates } from '@/core/exchange-rates/types';
import { describeFields } from '@/core/http/normalize';
import { parseEach } from '@/core/http/parseEach';
import { parseImageByLang, parseTextByLang, toUserCurrency } from '@/core/media/mediaParseHelpers';
import type { ParserValues } from '@/core/media/selectors';
import type { ByLang } from '@/core/media/types';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { Contest, ContestLeaderboardEntry, ContestUserStatus } from './types';

describeFields({
  flags: ['late_qualification'],
});

/** A contest as the server sends it. */
export interface ServerContest {
  slug: string;
  name?: ByLang<string>;
  rules?: ByLang<string>;
  prize?: Contest['prize'];
  current_state: Contest['currentState'];
  current_round?: number;
  next_state_counter: number;
  finish_date?: string;
  background: string;
  image_id?: ByLang<string>;
  image_icon_id?: ByLang<string>;
  completion?: Partial<Contest['completion']>;
  late_qualification: boolean;
  total_participants: number;
  qualified_players?: number;
  start_round_duration?: number;
  round_duration?: number;
  total_finalists: number;
  games?: ServerGame[];
  user_status?: ContestUserStatus;
}

export function parseContest(
  contest: ServerContest,
  mediaUrl: string,
  layoutVersion: ELayoutVersion,
  sportUrl?: string,
): Contest {
  const isSquare = layoutVersion === ELayoutVersion.B2B2;

  return {
    background: contest.background,
    completion: { type: 'rounds', current_value: 0, max_value: 0, ...contest.completion },
    currentRound: contest.current_round ?? 0,
    currentState: contest.current_state,
    finishDate: dayOfServerDate(contest.finish_date) || null,
    games: parseGamesSearch(contest.games ?? [], mediaUrl, layoutVersion, sportUrl),
    image2x: parseImageByLang(contest.image_id, isSquare ? '400x400' : '614x200', mediaUrl),
    imageSrc: parseImageByLang(contest.image_icon_id, isSquare ? '300x300' : '672x220', mediaUrl),
    lateQualification: contest.late_qualification,
    name: parseTextByLang(contest.name),
    nextStateCounter: contest.next_state_counter,
    participants: contest.total_participants,
    prize: contest.prize ?? {},
    promo_type: EAllPromoType.CONTEST,
    qualifiedPlayers: contest.qualified_players ?? 0,
    roundDuration: contest.round_duration ?? 0,
    rules: parseTextByLang(contest.rules),
    slug: contest.slug,
    startRoundDuration: contest.start_round_duration ?? 0,
    totalFinalists: contest.total_finalists,
    userStatus: contest.user_status,
  };
}

export const parseContests = (contests: ServerContest[], ...values: ParserValues) =>
  parseEach(contests, (contest) => parseContest(contest, ...values));

export const parseContestLeaderboard = (
  rows: (ContestLeaderboardEntry & { qualified?: boolean })[],
): ContestLeaderboardEntry[] => parseEach(rows, ({ qualified, ...row }) => row);

/** Both sums in the player's currency; as they came, where the server or the rates don't name the currencies. */
export function parseContestUserStatus(
  { currency: source, ...status }: ContestUserStatus,
  destination: string | undefined,
  { base = '', multiplier = 1, rates = {} }: Partial<ExchangeRates> = {},
): ContestUserStatus {
  if (!destination || !source || !base) return source ? { ...status, currency: source } : status;
  const convert = (amount: number) => toUserCurrency({ amount, source, destination, base, multiplier, rates });
  return {
    ...status,
    current_bets_sum: convert(status.current_bets_sum),
    target_bets_sum: convert(status.target_bets_sum),
  };
}
