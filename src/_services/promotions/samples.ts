import type { RootState } from '@/app/state';
import { wsSportQuestsUpdateProgressBar } from './actions';

// Sample actions for the tests in src/app.

export const changes = ({ promotions }: RootState) => {
  const [id] = Object.keys(promotions.promotionsSportQuests);
  return [wsSportQuestsUpdateProgressBar({ id, progress: { current: 7 } } as never)];
};
