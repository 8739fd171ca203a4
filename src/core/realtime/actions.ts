import { defineAction } from '@/core/redux/defineAction';

/**
 * Dispatched when realtime events may have been missed, such as after a lost connection. Active queries
 * (`core/queries`) are refetched automatically: at once, or with `isShared` at random moments, because other phones may
 * have lost their connection as well.
 */
export const eventsMissed = defineAction('@realtime/EVENTS_MISSED', (isShared = false) => ({ isShared }));
