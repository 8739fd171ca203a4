import { call, put, select } from 'typed-redux-saga';
import { getParserArguments } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system/notifications';
import { getNotificationStrip, insertNotificationStrip, setNotificationStrip, wsNotificationStrip } from './actions';
import { parseNotificationStrip, parseNotificationStrips } from './parsers';

export function* eventStreamSaga() {
  yield* takeNewest(getNotificationStrip, getNotificationStripSaga, {
    onError: errorNotice,
    survivesPlayerChange: true,
  });
  yield* takeEach(wsNotificationStrip, wsNotificationStripSaga);
}

function* getNotificationStripSaga() {
  const { EventStream } = yield* context('API');
  const events = yield* call(() => EventStream.getNotificationStrip());
  yield* put(setNotificationStrip(parseNotificationStrips(events, ...(yield* selectUrls()))));
}

function* wsNotificationStripSaga({ data }: ReturnType<typeof wsNotificationStrip>) {
  if (data) yield* put(insertNotificationStrip(parseNotificationStrip(data, ...(yield* selectUrls()))));
}

/** Returns the base URL of media files, and the URL of the sports section. */
function* selectUrls() {
  const [mediaUrl, , sportUrl] = yield* select(getParserArguments);
  return [mediaUrl, sportUrl] as const;
}
