import { createReducer } from '@reduxjs/toolkit';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { keepState } from '@/core/redux/reset';
import { setGamesSliderItems, setSliderStatus, setSliderSuperMainSource } from './actions';
import type { BannerSliderState } from './types';

// All players see the same slides.
keepState('bannerSlider', 'onAnySessionChange');

const initialState: BannerSliderState = {
  list: [],
  status: ERequestStatus.INIT,
  // Carousels that name no category show the slides of the live-dealer lobby.
  superMainSliderSource: 'ld_promo',
};

export const bannerSliderReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setGamesSliderItems, (state, { sliderItems }) => {
      state.list = sliderItems;
    })
    .addCase(setSliderStatus, (state, { status }) => {
      state.status = status;
    })
    .addCase(setSliderSuperMainSource, (state, { source }) => {
      state.superMainSliderSource = source;
    }),
);
