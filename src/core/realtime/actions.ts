import { defineAction } from '@/core/redux/defineAction';

/**
 * Dispatched when realtime events may have been missed, such as after a lost connection. Active queries
 * (`core/queries`) are refetched automatically.
 */
export const eventsMissed = defineAction('@realtime/EVENTS_MISSED');
