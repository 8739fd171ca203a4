import type { RootState } from '@/app/state';
import { getLotteryTicketsList, setLottery, updateLotteryTickets } from './actions';
import type { Lottery } from './types';

// Sample actions for the tests in src/app.

export const loads = [getLotteryTicketsList('grand-tour')];

export const changes = ({ lotteries }: RootState) => {
  const [lottery] = Object.values(lotteries.lotteries) as [Lottery];
  return [setLottery({ ...lottery, participants: 7 }), updateLotteryTickets(lottery._id, lottery.slug, 7, 7, [])];
};
