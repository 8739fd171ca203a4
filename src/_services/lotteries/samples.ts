import type { RootState } from '@/app/state';
import { getLotteryTicketsList, setLottery, updateLotteryTickets } from './actions';
import type { Lottery } from './types';

/** Test data: loads that need certain arguments (`app/patches.test.ts`). */
export const loadActions = [getLotteryTicketsList('grand-tour')];

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ lotteries }: RootState) => {
  const [lottery] = Object.values(lotteries.lotteries) as [Lottery];
  return [setLottery({ ...lottery, participants: 7 }), updateLotteryTickets(lottery._id, lottery.slug, 7, 7, [])];
};
