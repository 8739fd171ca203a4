import { createReducer } from '@reduxjs/toolkit';
import { removeGameData, setGameDataByGameSlug } from '@/_services/games/play';
import { updateUserLimitsAction, updateUserLimitsFieldsAction } from '@/_services/user/limits';
import type { CasinoLimits } from '@/_services/user/records';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import {
  exitRealityCheckTimer,
  getUserNetDepositAction,
  resumeRealityCheckTimer,
  setUserLimitsRequestStatusAction,
  setUserNetDepositAction,
  setUserNetDepositErrorAction,
  startRealityCheckTimer,
  stopRealityCheckTimer,
} from './actions';
import { MINUTE } from './realityCheck';
import { ERealityCheckState, type ProfileLimitsState, profileLimitsState } from './types';

// A change of currency resets only the net deposit, whose amount is in the old currency.
keepState('profileLimits', { onCurrencyChange: ['limitsRequestStatus', 'realityCheck'] });

const storeCheckState = ({ realityCheck }: ProfileLimitsState, { state }: { state: ERealityCheckState }) => {
  realityCheck.state = state;
};

/**
 * Ends the checks once the player has switched them off, and continues them if they are switched on again. A running timer
 * still leads to its check.
 */
const storeCheckSetting = ({ realityCheck }: ProfileLimitsState, { reality_check_period }: Partial<CasinoLimits>) => {
  if (reality_check_period === 0 || !realityCheck.period) realityCheck.period = (reality_check_period ?? 0) * MINUTE;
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
      Object.assign(netDeposit, { amount, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setUserNetDepositErrorAction, ({ netDeposit }, { error }) => {
      Object.assign(netDeposit, { error, requestStatus: ERequestStatus.REJECTED });
    })

    .addCase(setGameDataByGameSlug, ({ realityCheck }, { data }) => {
      // A game without a period, such as a demo, keeps the stored one, so that the checks continue.
      if (data.rcPeriod) realityCheck.period = data.rcPeriod;
    })
    .addCase(updateUserLimitsAction, (state, { limits }) => storeCheckSetting(state, limits))
    .addCase(updateUserLimitsFieldsAction, (state, { fields }) => storeCheckSetting(state, fields))
    .addCase(startRealityCheckTimer, ({ realityCheck }) => {
      realityCheck.state = ERealityCheckState.RESUME;
      realityCheck.playTime = realityCheck.period;
    })
    .addCase(stopRealityCheckTimer, storeCheckState)
    .addCase(resumeRealityCheckTimer, storeCheckState)
    .addCase(exitRealityCheckTimer, storeCheckState)
    // The paused games are closed. The next game must not open paused.
    .addCase(removeGameData, ({ realityCheck }) => {
      realityCheck.state = undefined;
    }),
);
