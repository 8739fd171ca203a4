import type { Contest } from '@/_services/contests/types';
import type { Lottery } from '@/_services/lotteries/types';
import type { PromotionsWidget } from '@/_services/promotions/types';
import type { Tournament } from '@/_services/tournaments/types';
import { ERequestStatus } from '@/core/redux/requestStatus';

export type FreeMoneyWidget = Contest | Tournament | Lottery | PromotionsWidget;

/** Reference to a promotion. `key` is the `slug` of a competition or the `_id` of a widget. */
export type FreeMoneyReference = Pick<FreeMoneyWidget, 'promo_type'> & { key: string };

export interface FreeMoneyState {
  /** Widgets by `_id`. */
  freeMoneyWidgets: Record<string, PromotionsWidget>;
  freeMoneySlugs: { items: FreeMoneyReference[]; requestStatus: ERequestStatus };
}

export const freeMoneyState: FreeMoneyState = {
  freeMoneyWidgets: {},
  freeMoneySlugs: { items: [], requestStatus: ERequestStatus.INIT },
};
