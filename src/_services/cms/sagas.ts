import { call, put, select } from 'typed-redux-saga';
import { getParserArguments } from '@/core/media/selectors';
import { context } from '@/core/saga/context';
import { takeNewest } from '@/core/saga/watchers';
import { getCmsPage, removeCmsPage, setCmsPage, setCmsPageError, setCmsPageRequestStatus } from './actions';
import { parseCmsPage } from './parsers';

export function* cmsSaga() {
  yield* takeNewest(getCmsPage, getCmsPageSaga, { storeStatus: setCmsPageRequestStatus, until: [removeCmsPage] });
}

function* getCmsPageSaga({ params }: ReturnType<typeof getCmsPage>) {
  const { CmsApi } = yield* context('API');
  const page = yield* call(() => CmsApi.getCmsPage(params));
  if ('errors' in page) yield* put(setCmsPageError(page));
  else yield* put(setCmsPage(parseCmsPage(page, ...(yield* select(getParserArguments)))));
}
