import type { Contest } from '@/_services/contests/types';
import type { Lottery } from '@/_services/lotteries/types';
import type { PromotionsWidget } from '@/_services/promotions/types';
import type { Tournament } from '@/_services/tournaments/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export type FreeMoneyWidget = Contest | Tournament | Lottery | PromotionsWidget;

/** Competitions are named by `slug`, and stand with their own features; widgets are named by `_id`. */
export type FreeMoneyReference = Pick<FreeMoneyWidget, 'promo_type'> & { key: string };

export interface FreeMoneyState {
  /** By `_id`. */
  freeMoneyWidgets: Record<string, PromotionsWidget>;
  freeMoneySlugs: { items: FreeMoneyReference[]; requestStatus: ERequestStatus };
}

export const freeMoneyState: FreeMoneyState = {
  freeMoneyWidgets: {},
  freeMoneySlugs: { items: [], requestStatus: ERequestStatus.INIT },
};
