import { EAllPromoType } from '@/_services/promotions/enums';
import { getDayOfServerDate } from '@/core/date/serverDate';
import { parseImageByLang, parseTextByLang } from '@/core/media/mediaParseHelpers';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ELayoutVersion } from '@/core/system-layout/types';
import type { LotteryLeaderboardEntry, ServerLottery, ServerLotteryTickets } from './records';
import type { Lottery, LotteryTickets } from './types';

export function parseLottery(round: ServerLottery, mediaUrl: string, layoutVersion: ELayoutVersion): Lottery {
  const isSquare = layoutVersion === ELayoutVersion.B2B2;

  return {
    _id: round._id,
    slug: round.slug,
    name: parseTextByLang(round.name),
    description: parseTextByLang(round.description),
    currentState: round.current_state,
    nextStateCounter: round.next_state_counter,
    finishDate: getDayOfServerDate(round.finish_date),
    background: round.background,
    image2x: parseImageByLang(round.image_id, isSquare ? '400x400' : '614x200', mediaUrl),
    imageSrc: parseImageByLang(round.image_icon_id, isSquare ? '300x300' : '672x220', mediaUrl),
    maxDailyTickets: round.max_daily_tickets,
    maxWinners: round.max_winners,
    totalWinners: round.total_winners,
    manualDrawUrl: round.manual_draw_url,
    prize: round.prize,
    prizeFund: round.prize_fund,
    prizeFundAmount: round.prize_fund_amount,
    ticketPrice: round.ticket_price,
    participants: round.total_participants,
    previousRounds: round.previous_rounds,
    randomOrgDrawLink: round.random_org_url,
    isRandomOrg: round.is_random_org,
    userTickets: round.user_tickets,
    userTicketsToday: round.user_tickets_today,
    userTicketsWin: round.user_tickets_win,
    userTotalWin: round.user_total_win,
    promo_type: EAllPromoType.LOTTERY,
  };
}

export const parseLotteries = (rounds: ServerLottery[], mediaUrl: string, layoutVersion: ELayoutVersion) =>
  rounds.map((round) => parseLottery(round, mediaUrl, layoutVersion));

export const parseLotteryTickets = ({ tickets, winning_tickets }: ServerLotteryTickets): LotteryTickets => ({
  tickets,
  winningTickets: winning_tickets,
});

export const parseLotteryLeaderboard = (rows: LotteryLeaderboardEntry[]): LotteryLeaderboardEntry[] =>
  rows.map((row) => ({ ...row, nick: unescapeHtml(row.nick) }));
