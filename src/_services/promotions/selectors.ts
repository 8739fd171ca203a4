import type { RootState } from '@/app/reducers';

/** All known widgets by id. */
export const getPromotionsWidgets = (state: RootState) => state.promotions.promotionsWidgets;
