import type { EventActionMap } from '@/core/realtime/types';
import { wsNotificationStrip } from './actions';

export enum EEventStreamWebsocketEvent {
  UPDATE_NOTIFICATION_STRIP = 'update_notification_strip',
}

export const eventStreamEventActionMap: EventActionMap = {
  [EEventStreamWebsocketEvent.UPDATE_NOTIFICATION_STRIP]: wsNotificationStrip,
};
