import type { RootState } from '@/app/state';
import { insertNotificationStrip } from './actions';

/** One example of each patch (action with `reapplyAfterOlderResponses`), for `app/patches.test.ts`. */
export const patches = ({ eventStream }: RootState) => [
  insertNotificationStrip({ ...eventStream.items[0], customId: 'newest', nick: 'Newest' } as never),
];
