import type { Action } from '@reduxjs/toolkit';

/**
 * Makes the action of an event from the event's data. What the server sends is only known to the creator,
 * which names the fields that it reads.
 */
// biome-ignore lint/suspicious/noExplicitAny: every creator declares its own event's data
export type EventActionCreator = (data: any) => Action;

/** Event name to action creator. */
export type EventActionMap = Record<string, EventActionCreator>;
