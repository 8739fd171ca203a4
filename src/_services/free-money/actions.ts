export enum EFreeMoneyActionTypes {
  GET_FREE_MONEY_WIDGETS = '@all_promo/GET_FREE_MONEY_WIDGETS',
  SET_FREE_MONEY_WIDGETS = '@all_promo/SET_FREE_MONEY_WIDGETS',
}
