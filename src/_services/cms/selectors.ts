import type { RootState } from '@/app/reducers';

export const getCmsPageSelector = (state: RootState) => state.cmsPage;
