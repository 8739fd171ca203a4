/*
 * Bundles the API, the reducer and the saga of the CMS pages.
 */
import type { Feature } from '@/core/feature';
import { CmsApi } from './api';
import { cmsReducer } from './reducer';
import { cmsSaga } from './sagas';

export const cms = {
  api: { CmsApi },
  reducers: { cmsPage: cmsReducer },
  sagas: [cmsSaga],
} satisfies Feature;
