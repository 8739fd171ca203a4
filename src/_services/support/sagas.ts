import { select } from 'typed-redux-saga';
import { getInitDataSupportServiceSelector } from '@/core/init-data/selectors';
import { go } from '@/core/routing/history';
import { takeEach } from '@/core/saga/watchers';
import { setSupportChatPopupStateAction } from './actions';

/** Opens the support page, if the brand has a support chat. */
export function* supportSaga() {
  yield* takeEach(setSupportChatPopupStateAction, function* () {
    if (yield* select(getInitDataSupportServiceSelector)) go('/support');
  });
}
