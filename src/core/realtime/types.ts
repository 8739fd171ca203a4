import type { Action } from '@reduxjs/toolkit';
import type { Reader } from '@/core/http/readers';

// biome-ignore lint/suspicious/noExplicitAny: until every event is described
export type EventActionCreator = ((data: any) => Action | undefined) & { isDescribed?: true };

/** Event name to action creator. */
export type EventActionMap = Record<string, EventActionCreator>;

/**
 * Makes the action of an event from the event's data, as its description reads it. Events without data are ignored.
 *
 *     export const huntsEventMap: EventActionMap = { hunt_changed: event(huntChange, updateHunt) };
 */
export const event = <Data>(read: Reader<Data>, create: (data: Data) => Action): EventActionCreator =>
  Object.assign((data: unknown) => (data ? create(read(data)) : undefined), { isDescribed: true as const });
