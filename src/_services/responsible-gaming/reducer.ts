import { createReducer } from '@reduxjs/toolkit';
import { removeGameData, setGameDataByGameSlug } from '@/_services/games/play';
import { preserve } from '@/core/redux/preserve';
import { ERequestStatus } from '@/core/redux/requestStatus';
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
import { ERealityCheckState, type ProfileLimitsState, profileLimitsState } from './types';

preserve('profileLimits', { onCurrencyChange: ['limitsRequestStatus', 'realityCheck'] });

const setCheck = ({ realityCheck }: ProfileLimitsState, { state }: { state: ERealityCheckState }) => {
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
      Object.assign(netDeposit, { amount, requestStatus: ERequestStatus.FULFILLED });
    })
    .addCase(setUserNetDepositErrorAction, ({ netDeposit }, { error }) => {
      Object.assign(netDeposit, { error, requestStatus: ERequestStatus.REJECTED });
    })

    .addCase(setGameDataByGameSlug, ({ realityCheck }, { data }) => {
      realityCheck.period = data.rcPeriod;
    })
    .addCase(startRealityCheckTimer, ({ realityCheck }) => {
      realityCheck.state = ERealityCheckState.RESUME;
    })
    .addCase(stopRealityCheckTimer, setCheck)
    .addCase(resumeRealityCheckTimer, setCheck)
    .addCase(exitRealityCheckTimer, setCheck)
    // The paused games are closed. The next game must not open covered.
    .addCase(removeGameData, ({ realityCheck }) => {
      realityCheck.state = undefined;
    }),
);
