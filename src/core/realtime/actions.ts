import { defineAction } from '@/core/redux/defineAction';

/**
 * Events may have been lost: the line was cut, or the app slept. Loads that are `live` (`core/saga/watchers`) begin
 * again by themselves; whatever else follows events waits for this action.
 */
export const eventsMissed = defineAction('@realtime/EVENTS_MISSED');
