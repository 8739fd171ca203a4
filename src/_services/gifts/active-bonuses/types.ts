import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ActiveBonus } from './records';

export interface PromoActiveBonusesState {
  data: ActiveBonus[];
  requestStatus: ERequestStatus;
  /** The bonus that is being removed, until the refetch that follows. */
  removingId?: string;
}

export const promoActiveBonusesState: PromoActiveBonusesState = {
  data: [],
  requestStatus: ERequestStatus.INIT,
};
