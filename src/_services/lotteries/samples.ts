import type { RootState } from '@/app/state';
import { getLotteryTicketsList, setLottery, updateLotteryTickets } from './actions';
import type { Lottery } from './types';

// Sample actions for `src/app/patches.test.ts`.

/** Requests for records of the local server. */
export const loads = [getLotteryTicketsList('grand-tour')];

/** One example of each patch (`definePatch`). */
export const changes = ({ lotteries }: RootState) => {
  const [lottery] = Object.values(lotteries.lotteries) as [Lottery];
  return [setLottery({ ...lottery, participants: 7 }), updateLotteryTickets(lottery._id, lottery.slug, 7, 7, [])];
};
