export enum EBonusCodeActionTypes {
  GET_ACTIVATE_BONUS_CODE = '@bonusCode/GET_ACTIVATE_BONUS_CODE',
}
