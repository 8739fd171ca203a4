import { all, call, put, select } from 'typed-redux-saga';
import { getUserInfoPartialAction, setUserLogged } from '@/_services/user/actions';
import { getUserInfoPartialLoad } from '@/_services/user/sagas/account';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { EProfileNotificationNames, sagaProfileNotification } from '../notifications';
import {
  getPrivacySettings,
  getSubscriptionSettings,
  setSubscriptionSettings,
  setSubscriptionSettingsRequestStatus,
  updateSubscriptionSettings,
} from './actions';
import { getPrivacySettingsSelector } from './selectors';

export function* getPrivacySettingsSaga() {
  yield* takeNewest(getSubscriptionSettings, getSubscriptionSettingsWorker, {
    storeStatus: setSubscriptionSettingsRequestStatus,
  });
  yield* takeEach(updateSubscriptionSettings, updateSubscriptionSettingsWorker, { onError: errorNotice });
  yield* takeEach(getPrivacySettings, getPrivacySettingsAction, { onError: errorNotice });
}

const savedNotice = sagaProfileNotification(EProfileNotificationNames.profileInformationChangeSuccessful, {
  status: 'success',
  showOnAllPages: true,
});

function* getSubscriptionSettingsWorker() {
  const { ProfilePrivacy } = yield* context('API');
  const { settings } = yield* all({
    settings: call(() => ProfilePrivacy.loadSubscriptionSettings()),
    // Reloads the e-mail filters in the player's record, for the short privacy form.
    filters: call(getUserInfoPartialLoad, getUserInfoPartialAction(['email_filters'])),
  });
  yield* put(setSubscriptionSettings(settings));
}

function* updateSubscriptionSettingsWorker({ settings }: ReturnType<typeof updateSubscriptionSettings>) {
  const { ProfilePrivacy } = yield* context('API');
  yield* put(setSubscriptionSettings(yield* call(() => ProfilePrivacy.saveSubscriptionSettings(settings))));
  yield* put(savedNotice);
}

/** Saves the short privacy form, despite its name. */
function* getPrivacySettingsAction({ settings, phones }: ReturnType<typeof getPrivacySettings>) {
  const { ProfilePrivacy } = yield* context('API');
  const user = yield* call(() => ProfilePrivacy.savePrivacySettings(settings, phones));
  // The response doesn't contain the SMS subscriptions. Unless stored here, they stay unsaved changes in the form.
  const stored = yield* select(getPrivacySettingsSelector);
  const savedPhones = stored.phones.map((entry) => ({ ...entry, subscribed: phones[entry.phone] === 'true' }));
  yield* put(setSubscriptionSettings({ ...stored, phones: savedPhones }));
  yield* put(savedNotice);
  yield* put(setUserLogged(user));
}
