import type { RootState } from '@/app/state';
import { wsSportQuestsUpdateProgressBar } from './actions';

export const changes = ({ promotions }: RootState) => {
  const [id] = Object.keys(promotions.promotionsSportQuests);
  return [wsSportQuestsUpdateProgressBar({ id, progress: { current: 7 } } as never)];
};
