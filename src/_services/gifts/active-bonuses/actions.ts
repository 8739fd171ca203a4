import { defineAction } from '@/core/redux/defineAction';

export enum EActiveBonusesActionType {
  GET_ACTIVE_BONUSES = '@promoActiveBonuses/GET_ACTIVE_BONUSES',
}

export const getActiveBonusesAction = defineAction(EActiveBonusesActionType.GET_ACTIVE_BONUSES);
