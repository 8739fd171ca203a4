/*
 * Bundles the SEO API, reducer and saga; `satisfies` checks the object against `Feature` but keeps
 * its exact type.
 */
import type { Feature } from '@/core/feature';
import { SeoApi } from './api';
import { seoReducer } from './reducer';
import { seoSaga } from './sagas';

export const seo = {
  api: { SEO: SeoApi },
  reducers: { SEO: seoReducer },
  workflows: [seoSaga],
} satisfies Feature;
