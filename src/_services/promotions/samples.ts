import type { RootState } from '@/app/state';
import { wsSportQuestsUpdateProgressBar } from './actions';

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ promotions }: RootState) => {
  const [id] = Object.keys(promotions.promotionsSportQuests);
  return [wsSportQuestsUpdateProgressBar({ id, progress: { current: 7 } } as never)];
};
