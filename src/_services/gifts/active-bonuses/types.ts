import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ActiveBonus } from './records';

export interface PromoActiveBonusesState {
  data: ActiveBonus[];
  requestStatus: ERequestStatus;
  /** Statuses of removals, by bonus id. */
  removals: Record<string, ERequestStatus>;
}

export const promoActiveBonusesState: PromoActiveBonusesState = {
  data: [],
  requestStatus: ERequestStatus.INIT,
  removals: {},
};
