import { ServerApi } from '@/core/http/ServerApi';
import type { NotificationStripEvent } from './types';

export class EventStreamApi extends ServerApi {
  /** The newest event comes first. */
  getNotificationStrip() {
    return this.get<NotificationStripEvent[]>('/jsapi/notification_strip');
  }
}
