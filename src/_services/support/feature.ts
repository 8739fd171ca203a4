import type { Feature } from '@/core/feature';
import { supportSaga } from './sagas';

export const support = {
  workflows: [supportSaga],
} satisfies Feature;
