import { EAllPromoType } from '@/_services/promotions/enums';
import { dayOfServerDate } from '@/core/date/serverDate';
import { parseEach } from '@/core/http/parseEach';
import { parseImageByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import type { ByLang } from '@/core/media/types';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { Lottery, LotteryLeaderboardEntry, LotteryTickets } from './types';

/** A round as the server sends it. */
export interface ServerLottery {
  _id: string;
  slug: string;
  name?: ByLang<string>;
  description?: ByLang<string>;
  current_state: Lottery['currentState'];
  next_state_counter: number;
  finish_date?: string;
  background: string;
  image_id?: ByLang<string>;
  image_icon_id?: ByLang<string>;
  max_daily_tickets: number;
  max_winners?: number;
  total_winners?: number;
  manual_draw_url?: string;
  prize: Lottery['prize'];
  prize_fund?: unknown;
  prize_fund_amount?: number;
  ticket_price: number;
  total_participants: number;
  previous_rounds?: Lottery['previousRounds'];
  random_org_url?: string;
  is_random_org?: boolean;
  user_tickets?: number;
  user_tickets_today?: number;
  user_tickets_win?: number;
  user_total_win?: Lottery['userTotalWin'];
}

export function parseLottery(round: ServerLottery, mediaUrl: string, layoutVersion: ELayoutVersion): Lottery {
  const isSquare = layoutVersion === ELayoutVersion.B2B2;

  return {
    _id: round._id,
    slug: round.slug,
    name: parseTextByLang(round.name),
    description: parseTextByLang(round.description),
    currentState: round.current_state,
    nextStateCounter: round.next_state_counter,
    finishDate: dayOfServerDate(round.finish_date),
    background: round.background,
    image2x: parseImageByLang(round.image_id, isSquare ? '400x400' : '614x200', mediaUrl),
    imageSrc: parseImageByLang(round.image_icon_id, isSquare ? '300x300' : '672x220', mediaUrl),
    maxDailyTickets: round.max_daily_tickets,
    maxWinners: round.max_winners ?? 0,
    totalWinners: round.total_winners || 0,
    manualDrawUrl: round.manual_draw_url,
    prize: round.prize,
    prizeFund: round.prize_fund,
    prizeFundAmount: Number(round.prize_fund_amount) || 0,
    ticketPrice: round.ticket_price,
    participants: round.total_participants,
    previousRounds: round.previous_rounds,
    randomOrgDrawLink: round.random_org_url,
    isRandomOrg: round.is_random_org,
    userTickets: Number(round.user_tickets) || 0,
    userTicketsToday: Number(round.user_tickets_today) || 0,
    userTicketsWin: Number(round.user_tickets_win) || 0,
    userTotalWin: round.user_total_win,
    promo_type: EAllPromoType.LOTTERY,
  };
}

export const parseLotteries = (rounds: ServerLottery[], mediaUrl: string, layoutVersion: ELayoutVersion) =>
  parseEach(rounds, (round) => parseLottery(round, mediaUrl, layoutVersion));

/** The player's tickets as the server sends them. */
export interface ServerLotteryTickets {
  tickets?: string[];
  winning_tickets?: string[];
}

export const parseLotteryTickets = ({ tickets, winning_tickets }: ServerLotteryTickets): LotteryTickets => ({
  tickets,
  winningTickets: winning_tickets,
});

export const parseLotteryLeaderboard = (rows: LotteryLeaderboardEntry[]): LotteryLeaderboardEntry[] =>
  parseEach(rows, ({ rank, nick, score, prize, is_you }) => ({ rank, nick: unescapeHtml(nick), score, prize, is_you }));
