import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { SportBanner, SportData } from './records';

export enum ESportActionTypes {
  GET_BETS_TOTAL = '@sport/GET_BETS_TOTAL',
  SET_BETS_TOTAL = '@sport/SET_BETS_TOTAL',
  SET_BETSLIP_OPEN = '@sport/SET_BETSLIP_OPEN',
  GET_BANNERS = '@sport/GET_BANNERS',
  SET_BANNERS = '@sport/SET_BANNERS',
  GET_SPORT_DATA = '@sport/GET_SPORT_DATA',
  SET_SPORT_DATA = '@sport/SET_SPORT_DATA',
  SET_SPORT_DATA_REQUEST_STATUS = '@sport/SET_SPORT_DATA_REQUEST_STATUS',
  CLEAR_SPORT_DATA = '@sport/CLEAR_SPORT_DATA',
}

interface SportRequest {
  theme: string;
  cb?: (sportData: SportData) => void;
  setInState?: boolean;
}

/** @public Not used yet. */
export const getBetsTotalAction = defineAction(ESportActionTypes.GET_BETS_TOTAL);
export const setBetsTotal = defineAction(ESportActionTypes.SET_BETS_TOTAL, (betsTotal: number) => ({ betsTotal }));
/** @public Not used yet. */
export const setBetslipOpen = defineAction(ESportActionTypes.SET_BETSLIP_OPEN, (betslipOpen: boolean) => ({
  betslipOpen,
}));

export const getBanners = defineAction(ESportActionTypes.GET_BANNERS);
export const setBanners = defineAction(ESportActionTypes.SET_BANNERS, (sportBanners: SportBanner[]) => ({
  sportBanners,
}));

export const getSportDataAction = defineAction(
  ESportActionTypes.GET_SPORT_DATA,
  ({ cb, theme, setInState = true }: SportRequest) => ({ cb, theme, setInState }),
);
export const setSportData = defineAction(ESportActionTypes.SET_SPORT_DATA, (sportData: SportData) => ({ sportData }));
export const setSportDataRequestStatus = defineAction(
  ESportActionTypes.SET_SPORT_DATA_REQUEST_STATUS,
  (status: ERequestStatus) => ({ status }),
);

/** Clears the sportsbook's data and cancels a running request. */
export const clearSportData = defineAction(ESportActionTypes.CLEAR_SPORT_DATA);
