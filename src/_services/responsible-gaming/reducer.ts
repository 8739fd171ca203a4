/*
 * Keeps the status of limit requests, the net deposit and the state of the reality check timer.
 * Sagas and components report through actions, and the cases change the Immer draft in place.
 * Opening a game sets the period, and starting the timer then copies it as the play time to be
 * named.
 */
import { createReducer } from '@reduxjs/toolkit';
import { setGameDataByGameSlug } from '@/_services/games/play';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  endRealityCheck,
  exitRealityCheckTimer,
  getUserNetDepositAction,
  resumeRealityCheckTimer,
  setUserLimitsRequestStatusAction,
  setUserNetDepositAction,
  setUserNetDepositErrorAction,
  startRealityCheckTimer,
  stopRealityCheckTimer,
} from './actions';
import { ERealityCheckState, type ProfileLimitsState, profileLimitsState } from './types';

// The net deposit isn't kept, since its amount is in the old currency.
keepState('profileLimits', { onCurrencyOrLanguageChange: ['limitsRequestStatus', 'realityCheck'] });

/**
 * Shared by the cases that only move the timer to another state. An action without `state` clears
 * the stored one.
 */
const storeCheckState = ({ realityCheck }: ProfileLimitsState, { state }: { state?: ERealityCheckState }) => {
  realityCheck.state = state;
};

export const profileLimits = createReducer(profileLimitsState, (builder) =>
  builder
    .addCase(setUserLimitsRequestStatusAction, (state, { status }) => {
      state.limitsRequestStatus = status;
    })

    .addCase(getUserNetDepositAction, ({ netDeposit }) => {
      netDeposit.requestStatus = ERequestStatus.PENDING;
    })
    .addCase(setUserNetDepositAction, ({ netDeposit }, { amount }) => {
      // An earlier `error` remains in the store, so `requestStatus` decides whether `amount` or
      // `error` applies.
      Object.assign(netDeposit, { amount, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setUserNetDepositErrorAction, ({ netDeposit }, { error }) => {
      Object.assign(netDeposit, { error, requestStatus: ERequestStatus.REJECTED });
    })

    .addCase(setGameDataByGameSlug, ({ realityCheck }, { data }) => {
      // In milliseconds; 0 means that the checks are off.
      realityCheck.period = data.rcPeriod;
    })
    .addCase(startRealityCheckTimer, ({ realityCheck }) => {
      // The duration in the action isn't read here; `playTime` comes from the stored period.
      realityCheck.state = ERealityCheckState.RESUME;
      // The next check names this play time, even if another game changes `period` meanwhile.
      realityCheck.playTime = realityCheck.period;
    })
    .addCase(stopRealityCheckTimer, storeCheckState)
    .addCase(resumeRealityCheckTimer, storeCheckState)
    .addCase(exitRealityCheckTimer, storeCheckState)
    .addCase(endRealityCheck, storeCheckState),
);
