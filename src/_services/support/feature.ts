import type { Feature } from '@/core/feature';
import { supportSaga } from './sagas';

export const support = {
  sagas: [supportSaga],
} satisfies Feature;
