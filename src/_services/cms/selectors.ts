/*
 * Reads the CMS page slice from the root state, unchanged.
 */
import type { RootState } from '@/app/state';

export const getCmsPageSelector = (state: RootState) => state.cmsPage;
