import { StatusException } from '@/core/http/exceptions';
import { list } from '@/core/http/readers';
import { ServerApi } from '@/core/http/ServerApi';
import { notificationStripEvent } from './records';

export class EventStreamApi extends ServerApi {
  /** Loads the latest events, newest first. A 404 means that the server has no history, only live events. */
  async getNotificationStrip() {
    try {
      return await this.get('/jsapi/notification_strip', list(notificationStripEvent));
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
