import { StatusException } from '@/core/http/exceptions';
import { ServerApi } from '@/core/http/ServerApi';
import type { NotificationStripEvent } from './types';

export class EventStreamApi extends ServerApi {
  /** The newest event comes first. A server that keeps none still tells of what happens from now on. */
  async getNotificationStrip() {
    try {
      return await this.oldGet<NotificationStripEvent[]>('/jsapi/notification_strip');
    } catch (error) {
      if (error instanceof StatusException && error.status === 404) return [];
      throw error;
    }
  }
}

declare module '@/core/http/ServerApi' {
  interface Api {
    EventStream: EventStreamApi;
  }
}
