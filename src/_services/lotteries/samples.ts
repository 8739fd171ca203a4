import type { RootState } from '@/app/state';
import { getLotteryTicketsList, setLottery, updateLotteryTickets } from './actions';
import type { Lottery } from './types';

/** Loads that need certain arguments, for `app/patches.test.ts`. */
export const loadActions = [getLotteryTicketsList('grand-tour')];

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ lotteries }: RootState) => {
  const [lottery] = Object.values(lotteries.lotteries) as [Lottery];
  return [setLottery({ ...lottery, participants: 7 }), updateLotteryTickets(lottery._id, lottery.slug, 7, 7, [])];
};
