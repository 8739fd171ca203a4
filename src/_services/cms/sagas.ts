/*
 * Loads a CMS page on request and stores either the parsed page or its errors. A newer request
 * replaces the running one, and removeCmsPage ends it.
 */
import { call, put, select } from 'typed-redux-saga';
import { getMediaSettings } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getCmsPage, removeCmsPage, setCmsPage, setCmsPageError, setCmsPageRequestStatus } from './actions';
import { parseCmsPage } from './parsers';

export function* cmsSaga() {
  yield* takeNewest(getCmsPage, getCmsPageSaga, { storeStatus: setCmsPageRequestStatus, until: [removeCmsPage] });
}

function* getCmsPageSaga({ params }: ReturnType<typeof getCmsPage>) {
  const { CmsApi } = yield* context('API');
  // The arrow function calls the method on CmsApi itself, which keeps the `this` that it needs to
  // reach its service.
  const page = yield* call(() => CmsApi.getCmsPage(params));
  if ('errors' in page) return yield* put(setCmsPageError(page));
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  yield* put(setCmsPage(parseCmsPage(page, mediaUrl, layoutVersion, sportUrl)));
}
