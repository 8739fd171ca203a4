/*
 * Reads the limits, the net deposit, the reality check and the open games from the root state.
 */
import type { RootState } from '@/app/state';

export const getCasinoLimitsRequestStatus = (state: RootState) => state.profileLimits.limitsRequestStatus;

export const getUserNetDeposit = (state: RootState) => state.profileLimits.netDeposit;
/**
 * Undefined until an amount has been stored, which differs from a net deposit of 0.
 */
export const getUserNetDepositAmount = (state: RootState) => getUserNetDeposit(state).amount;
export const getUserNetDepositRequestStatus = (state: RootState) => getUserNetDeposit(state).requestStatus;

export const getRealityCheckStatus = (state: RootState) => state.profileLimits.realityCheck.state;
export const getRealityCheckPeriod = (state: RootState) => state.profileLimits.realityCheck.period;
export const getRealityCheckPlayTime = (state: RootState) => state.profileLimits.realityCheck.playTime;

/**
 * Renames `gid` to `ext_id`, as in `GameSession`. Each call builds a new array, so results can't
 * be compared by reference.
 */
export const getOpenGameSessions = ({ game }: RootState) =>
  Object.values(game.gameData).map(({ session, gid }) => ({ session, ext_id: gid }));
