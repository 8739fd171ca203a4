/*
 * Reads the SEO slice. By id, undefined means that a game's content isn't loaded, and null that it
 * has no info page.
 */
import type { RootState } from '@/app/state';

export const getSEODataSelector = (state: RootState) => state.SEO.SEOData;
export const getSEOGameDataSelector = (state: RootState) => state.SEO.SEOGameData.data;
export const getSEOGameDataSelectorById = (gid: string) => (state: RootState) => getSEOGameDataSelector(state)[gid];
export const getSEOGameDataRequestStatusSelector = (state: RootState) => state.SEO.SEOGameData.requestStatus;
