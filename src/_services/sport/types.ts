import { ERequestStatus } from '@/core/redux/requestStatus';
import type { SportBanner, SportData } from './records';

export interface SportState {
  betsTotal: number;
  betslipOpen: boolean;
  sportBanners?: SportBanner[];
  sportData?: SportData;
  sportDataStatus: ERequestStatus;
}

export const sportState: SportState = {
  betsTotal: 0,
  betslipOpen: false,
  sportBanners: undefined,
  sportData: undefined,
  sportDataStatus: ERequestStatus.INIT,
};
