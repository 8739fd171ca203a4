import { defineAction } from '@/core/redux/defineAction';

/**
 * Refetches the data on the screen after a gap in the realtime connection. With `isShared`, other phones may have had
 * the same gap, so each refetches at a random time.
 */
export const eventsMissed = defineAction('@realtime/EVENTS_MISSED', (isShared = false) => ({ isShared }));
