import { defineAction } from '@/core/redux/defineAction';
import type { ERequestStatus } from '@/core/redux/requestStatus';
import type { BannerSliderItem } from './types';

export enum EMainSliderActionTypes {
  GET_SLIDER_ITEMS = '@main_slider/GET_SLIDER_ITEMS',
  SET_SLIDER_ITEMS = '@main_slider/SET_SLIDER_ITEMS',
  SET_SLIDER_STATUS = '@main_slider/SET_SLIDER_STATUS',
  SET_SLIDER_SUPER_MAIN_SOURCE = '@main_slider/SET_SLIDER_SUPER_MAIN_SOURCE',
}

export const getSliderItems = defineAction(EMainSliderActionTypes.GET_SLIDER_ITEMS);

export const setGamesSliderItems = defineAction(
  EMainSliderActionTypes.SET_SLIDER_ITEMS,
  (sliderItems: BannerSliderItem[]) => ({ sliderItems }),
);

export const setSliderStatus = defineAction(EMainSliderActionTypes.SET_SLIDER_STATUS, (status: ERequestStatus) => ({
  status,
}));

/** @public Sets the category of the slides that `BannerSlider` shows by default. */
export const setSliderSuperMainSource = defineAction(
  EMainSliderActionTypes.SET_SLIDER_SUPER_MAIN_SOURCE,
  (source: string) => ({ source }),
);
