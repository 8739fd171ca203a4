import type { Action } from '@reduxjs/toolkit';
import type { Reader } from '@/core/http/readers';

export type EventActionCreator = (data: unknown) => Action | undefined;

export type EventActionMap = Record<string, EventActionCreator>;

/**
 * Creates an event's action from its data. Events without data are ignored.
 *
 *     export const huntsEventMap: EventActionMap = { hunt_changed: event(huntChange, updateHunt) };
 */
export const event =
  <Data>(read: Reader<Data>, create: (data: Data) => Action): EventActionCreator =>
  (data) =>
    data ? create(read(data)) : undefined;

/** Like `event`, but for events that the app also handles without data. */
export const eventWithOptionalData =
  <Data>(read: Reader<Data>, create: (data: Data) => Action): EventActionCreator =>
  (data) =>
    create(read(data));
