import type { RootState } from '@/app/state';
import { wsSportQuestsUpdateProgressBar } from './actions';

// Sample actions for `src/app/patches.test.ts`.

/** One example of each patch (`definePatch`). */
export const changes = ({ promotions }: RootState) => {
  const [id] = Object.keys(promotions.promotionsSportQuests);
  return [wsSportQuestsUpdateProgressBar({ id, progress: { current: 7 } } as never)];
};
