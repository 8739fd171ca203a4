import type { RootState } from '@/app/state';
import { insertNotificationStrip } from './actions';

// Sample actions for the tests in src/app.

export const changes = ({ eventStream }: RootState) => [
  insertNotificationStrip({ ...eventStream.items[0], customId: 'newest', nick: 'Newest' } as never),
];
