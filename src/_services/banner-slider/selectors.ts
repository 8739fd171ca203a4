import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/state';

export const getMainSlides = (state: RootState) => state.bannerSlider.list;

export const getMainSlidesStatus = (state: RootState) => state.bannerSlider.status;

export const getMainSlideSuperMainSource = (state: RootState) => state.bannerSlider.superMainSliderSource;

export const getMainSlidesByCategory = (category: string, lang: string) =>
  createSelector([getMainSlides], (slides) =>
    slides.filter(({ refers_to, enabled }) => refers_to === category && enabled?.[lang]),
  );
