import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ActiveBonus } from './records';

export interface PromoActiveBonusesState {
  data: ActiveBonus[];
  requestStatus: ERequestStatus;
}

export const promoActiveBonusesState: PromoActiveBonusesState = {
  data: [],
  requestStatus: ERequestStatus.INIT,
};
