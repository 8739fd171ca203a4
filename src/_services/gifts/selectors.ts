import type { RootState } from '@/app/reducers';

export const getGiftDataSelector = (state: RootState) => state.promoGifts.data;
