/*
 * Connects the realtime message `update_notification_strip` to `wsNotificationStrip`. Its payload
 * goes through the same record as the HTTP list, so both sources give the same event shape.
 */
import { optional } from '@/core/http/readers';
import { type EventActionMap, event } from '@/core/realtime/types';
import { wsNotificationStrip } from './actions';
import { notificationStripEvent } from './records';

export enum EEventStreamWebsocketEvent {
  UPDATE_NOTIFICATION_STRIP = 'update_notification_strip',
}

export const eventStreamEventActionMap: EventActionMap = {
  [EEventStreamWebsocketEvent.UPDATE_NOTIFICATION_STRIP]: event(optional(notificationStripEvent), wsNotificationStrip),
};
