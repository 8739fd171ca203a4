import type { Contest } from '@/_services/contests/types';
import type { Lottery } from '@/_services/lotteries/types';
import type { PromotionsWidget } from '@/_services/promotions/types';
import type { Tournament } from '@/_services/tournaments/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export type FreeMoneyWidget = Contest | Tournament | Lottery | PromotionsWidget;

export interface FreeMoneyState {
  /** By `_id`; contests, which have none, by `slug`. */
  freeMoneyWidgets: Record<string, FreeMoneyWidget>;
  freeMoneySlugs: { items: string[]; requestStatus: ERequestStatus };
}

export const freeMoneyState: FreeMoneyState = {
  freeMoneyWidgets: {},
  freeMoneySlugs: { items: [], requestStatus: ERequestStatus.INIT },
};
