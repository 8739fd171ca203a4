import type { RootState } from '@/app/state';
import { wsSportQuestsUpdateProgressBar } from './actions';

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ promotions }: RootState) => {
  const [id] = Object.keys(promotions.promotionsSportQuests);
  return [wsSportQuestsUpdateProgressBar({ id, progress: { current: 7 } } as never)];
};
