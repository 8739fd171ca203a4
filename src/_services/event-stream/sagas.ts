/*
 * Fills the strip in two ways. A request loads the whole list and replaces the items, while each
 * websocket event is parsed alone and inserted in front. Both paths add media and sport URLs from
 * the settings before anything reaches the reducer.
 */
import { call, put, select } from 'typed-redux-saga';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system/notifications';
import { getNotificationStrip, insertNotificationStrip, setNotificationStrip, wsNotificationStrip } from './actions';
import { parseNotificationStrip, parseNotificationStrips } from './parsers';

export function* eventStreamSaga() {
  yield* takeNewest(getNotificationStrip, getNotificationStripSaga, {
    onError: errorNotice,
    // All players see the same events.
    survivesPlayerChange: true,
  });
  yield* takeEach(wsNotificationStrip, wsNotificationStripSaga);
}

function* getNotificationStripSaga() {
  const { EventStream } = yield* context('API');
  const events = yield* call(() => EventStream.getNotificationStrip());
  // Selected after the response, so the URLs follow the settings in force when the events are
  // stored.
  const { mediaUrl, sportUrl } = yield* select(getMediaSettings);
  yield* put(setNotificationStrip(parseNotificationStrips(events, mediaUrl, sportUrl)));
}

function* wsNotificationStripSaga({ data }: ReturnType<typeof wsNotificationStrip>) {
  // The event reader accepts a message without a payload, which leaves nothing to insert.
  if (!data) return;
  const { mediaUrl, sportUrl } = yield* select(getMediaSettings);
  yield* put(insertNotificationStrip(parseNotificationStrip(data, mediaUrl, sportUrl)));
}
