import { defineAction } from '@/core/redux/defineAction';

export enum EBonusCodeActionTypes {
  GET_ACTIVATE_BONUS_CODE = '@bonusCode/GET_ACTIVATE_BONUS_CODE',
}

export const getActivateBonusCode = defineAction(
  EBonusCodeActionTypes.GET_ACTIVATE_BONUS_CODE,
  (bonusCode: string) => ({ bonusCode }),
);
