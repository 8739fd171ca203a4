/*
 * Bundles the event stream's API, reducer, saga and realtime events. `satisfies` checks the shape
 * but keeps the exact key types.
 */
import type { Feature } from '@/core/feature';
import { EventStreamApi } from './api';
import { eventStreamEventActionMap } from './events';
import { eventStreamReducer } from './reducer';
import { eventStreamSaga } from './sagas';

export const eventStream = {
  api: { EventStream: EventStreamApi },
  reducers: { eventStream: eventStreamReducer },
  sagas: [eventStreamSaga],
  events: eventStreamEventActionMap,
} satisfies Feature;
