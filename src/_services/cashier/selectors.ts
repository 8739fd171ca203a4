import type { RootState } from '@/app/reducers';

export const getMobileCardBonusOpenSelector = (state: RootState) => state.cashier.isMobileCardBonusOpen;
