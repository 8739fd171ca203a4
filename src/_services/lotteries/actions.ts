import { defineAction } from '@/core/redux/defineAction';
import type { Lottery, LotteryTicketsEvent } from './types';

export enum ELotteryDetailsActionTypes {
  SET_LOTTERIES = '@lottery_details/SET_LOTTERIES',
  GET_LOTTERY = '@lottery_details/GET_LOTTERY',
  SET_LOTTERY = '@lottery_details/SET_LOTTERY',
  GET_TICKETS_BY_LOTTERY_SLUG = '@lottery_details/GET_TICKETS_BY_LOTTERY_SLUG',
  SET_TICKETS_BY_LOTTERY_SLUG = '@lottery_details/SET_TICKETS_BY_LOTTERY_SLUG',
  GET_LOTTERIES_LIST = '@lottery_details/GET_LOTTERIES_LIST',
  SET_LOTTERIES_LIST = '@lottery_details/SET_LOTTERIES_LIST',
  UPDATE_LOTTERY_TICKETS = '@lottery_details/UPDATE_LOTTERY_TICKETS',
  WS_LOTTERY_TICKETS_UPDATED = '@ws_lottery_details/WS_LOTTERY_TICKETS_UPDATED',
  GET_LEADBOARD_BY_LOTTERY_SLUG = '@lottery_details/GET_LEADBOARD_BY_LOTTERY_SLUG',
  SET_LEADBOARD_BY_LOTTERY_SLUG = '@lottery_details/SET_LEADBOARD_BY_LOTTERY_SLUG',
}

export const getLotteriesList = defineAction(ELotteryDetailsActionTypes.GET_LOTTERIES_LIST);

/** Keeps rounds that were found outside the feature's own list. */
export const setLotteries = defineAction(ELotteryDetailsActionTypes.SET_LOTTERIES, (lotteries: Lottery[]) => ({
  lotteries,
}));

export const updateWSLotteryTickets = defineAction(
  ELotteryDetailsActionTypes.WS_LOTTERY_TICKETS_UPDATED,
  (data: LotteryTicketsEvent) => ({ data }),
);
