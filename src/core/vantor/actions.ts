/*
 * Defines the action, without a payload, that makes `vantorSaga` check the mirrors.
 */
import { defineAction } from '@/core/redux/defineAction';

export enum ESystemVantor {
  CHECK_MIRRORS = '@vantor/CHECK_MIRRORS',
}

export const checkVantorMirrorsAction = defineAction(ESystemVantor.CHECK_MIRRORS);
