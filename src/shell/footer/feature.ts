/*
 * Bundles the footer's API class, reducer and saga into one object that satisfies `Feature`.
 */
import type { Feature } from '@/core/feature';
import { FooterAPI } from './api';
import { footerReducer } from './reducer';
import { footerSaga } from './sagas';

export const footer = {
  api: { Footer: FooterAPI },
  reducers: { footer: footerReducer },
  sagas: [footerSaga],
} satisfies Feature;
