import { defineAction } from '@/core/redux/defineAction';
import type { NotificationStripEvent } from './records';
import type { NotificationStripItem } from './types';

export enum EEventStreamActionType {
  GET_NOTIFICATION_STRIP = '@event_stream/GET_NOTIFICATION_STRIP',
  SET_NOTIFICATION_STRIP = '@event_stream/SET_NOTIFICATION_STRIP',
  INSERT_NOTIFICATION_STRIP = '@event_stream/INSERT_NOTIFICATION_STRIP',
}

export enum EEventStreamWebsocketActionType {
  WS_NOTIFICATION_STRIP = '@event_stream/WS_NOTIFICATION_STRIP',
}

/** Loads the notification strip, which shows public events, such as other players' big wins. */
export const getNotificationStrip = defineAction(EEventStreamActionType.GET_NOTIFICATION_STRIP);

export const setNotificationStrip = defineAction(
  EEventStreamActionType.SET_NOTIFICATION_STRIP,
  (notificationStrip: NotificationStripItem[]) => ({ notificationStrip }),
);

export const insertNotificationStrip = defineAction(
  EEventStreamActionType.INSERT_NOTIFICATION_STRIP,
  (notification: NotificationStripItem) => ({ notification }),
  // A strip that was requested before the event may arrive after it.
  { reapplyAfterOlderResponses: true },
);

export const wsNotificationStrip = defineAction(
  EEventStreamWebsocketActionType.WS_NOTIFICATION_STRIP,
  (data?: NotificationStripEvent) => ({ data }),
);
