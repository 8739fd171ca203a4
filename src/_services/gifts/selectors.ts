import type { RootState } from '@/app/reducers';

export const getGiftDataSelector = (state: RootState) => state.promoGifts.data;
export const getGiftsRequestStatusSelector = (state: RootState) => state.promoGifts.requestStatus;
export const getGiftsLabelsCounter = (state: RootState) => state.promoGifts.giftsCount;
