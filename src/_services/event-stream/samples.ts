import type { RootState } from '@/app/state';
import { insertNotificationStrip } from './actions';

/** Test data: an example of each action that is applied again after a late response (`app/patches.test.ts`). */
export const patches = ({ eventStream }: RootState) => [
  insertNotificationStrip({ ...eventStream.items[0], customId: 'newest', nick: 'Newest' } as never),
];
