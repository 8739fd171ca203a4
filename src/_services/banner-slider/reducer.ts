import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setGamesSliderItems, setSliderStatus } from './actions';
import type { BannerSliderState } from './types';

const initialState: BannerSliderState = {
  list: [],
  status: ERequestStatus.INIT,
};

export const bannerSliderReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setGamesSliderItems, (state, { sliderItems }) => {
      state.list = sliderItems;
    })
    .addCase(setSliderStatus, (state, { status }) => {
      state.status = status;
    }),
);
