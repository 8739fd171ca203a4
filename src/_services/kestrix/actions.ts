export enum EKestrixActionTypes {
  GET_KESTRIX_DATA = '@kestrix/GET_KESTRIX_DATA',
  SET_KESTRIX_DATA = '@kestrix/SET_KESTRIX_DATA',
  CLEAR_KESTRIX_DATA = '@kestrix/CLEAR_KESTRIX_DATA',
}
