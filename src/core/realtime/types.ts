import type { Action } from '@reduxjs/toolkit';
import type { Reader } from '@/core/http/readers';

/** Creates the action of an event from the event's data. */
export type EventActionCreator = (data: unknown) => Action | undefined;

/** Event name to action creator. */
export type EventActionMap = Record<string, EventActionCreator>;

/**
 * Creates an event's action from the data that its description reads. Events without data are ignored.
 *
 *     export const huntsEventMap: EventActionMap = { hunt_changed: event(huntChange, updateHunt) };
 */
export const event =
  <Data>(read: Reader<Data>, create: (data: Data) => Action): EventActionCreator =>
  (data) =>
    data ? create(read(data)) : undefined;

/** Like `event`, but for events that the app also handles without data: all fields then have their defaults. */
export const eventWithOptionalData =
  <Data>(read: Reader<Data>, create: (data: Data) => Action): EventActionCreator =>
  (data) =>
    create(read(data));
