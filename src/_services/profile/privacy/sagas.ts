/*
 * Loads and saves the privacy settings in response to three actions. A load fetches the
 * subscription settings together with the user's e-mail filters, and its status goes to the store
 * for the page and the form. Both kinds of save run through `requestAndVerify`, whose second
 * argument compares the server's data with the wanted choices. Only after that do they update the
 * store and show the notice of success.
 */
import { all, call, put, select } from 'typed-redux-saga';
import { getUserInfoPartialAction } from '@/_services/user/actions';
import { getUserInfoPartialLoad } from '@/_services/user/sagas/account';
import { storeChangedUser } from '@/_services/user/sagas/currencies';
import { logFailure } from '@/core/log';
import { context } from '@/core/saga/context';
import { takeEach, takeNewest } from '@/core/saga/watchers';
import { errorNotice } from '@/system/notifications/system';
import { requestAndVerify } from '@/system/requests/requestAndVerify';
import { EProfileNotificationNames, sagaProfileNotification } from '../notifications';
import {
  getPrivacySettings,
  getSubscriptionSettings,
  setSubscriptionSettings,
  setSubscriptionSettingsRequestStatus,
  updateSubscriptionSettings,
} from './actions';
import { getPrivacySettingsSelector } from './selectors';
import type { SubscriptionChoice } from './types';

export function* getPrivacySettingsSaga() {
  yield* takeNewest(getSubscriptionSettings, getSubscriptionSettingsWorker, {
    storeStatus: setSubscriptionSettingsRequestStatus,
  });
  yield* takeEach(updateSubscriptionSettings, updateSubscriptionSettingsWorker, { onError: errorNotice });
  yield* takeEach(getPrivacySettings, getPrivacySettingsAction, { onError: errorNotice });
}

const emailKinds = ['service', 'transactional', 'promo'] as const;

const savedNotice = sagaProfileNotification(EProfileNotificationNames.profileInformationChangeSuccessful, {
  status: 'success',
  showOnAllPages: true,
});

function* getSubscriptionSettingsWorker() {
  const { ProfilePrivacy } = yield* context('API');
  // `all` fails as soon as one of its effects fails and cancels the others. `loadEmailFilters`
  // therefore catches its own errors, so that only a failed load of the settings rejects the whole
  // request.
  const { settings } = yield* all({
    settings: call(() => ProfilePrivacy.loadSubscriptionSettings()),
    filters: call(loadEmailFilters),
  });
  yield* put(setSubscriptionSettings(settings));
}

/** Reloads the player's e-mail filters for the short form. */
function* loadEmailFilters() {
  try {
    yield* call(getUserInfoPartialLoad, getUserInfoPartialAction(['email_filters']));
  } catch (error) {
    // Swallowed on purpose: the filters in the store stay as they were, and the settings are still
    // stored.
    logFailure(error);
  }
}

function* updateSubscriptionSettingsWorker({ settings }: ReturnType<typeof updateSubscriptionSettings>) {
  const { ProfilePrivacy } = yield* context('API');
  const saved = yield* requestAndVerify(
    () => ProfilePrivacy.saveSubscriptionSettings(settings),
    // If the response is lost, checks whether the server has stored the settings.
    function* () {
      const stored = yield* call(() => ProfilePrivacy.loadSubscriptionSettings());
      const storedChoices = new Map(Object.entries(getChoices(stored)));
      // Only names in `settings` are compared, so a phone that was confirmed meanwhile doesn't
      // matter. A phone that the server no longer has gives `undefined`, which counts as not
      // saved.
      const isSaved = Object.entries(getChoices(settings)).every(([name, value]) => storedChoices.get(name) === value);
      return isSaved && stored;
    },
  );
  yield* put(setSubscriptionSettings(saved));
  yield* put(savedNotice);
}

/**
 * Flattens the choices to one level, such as `{ anonymity, deposit, winners, [phone]: true }`, so
 * that they can be compared by name. The names must differ between the groups, because a later
 * spread overwrites an equal key.
 */
const getChoices = ({ anonymity, subscriptions, phones }: SubscriptionChoice) => ({
  anonymity,
  ...subscriptions.transactional,
  ...subscriptions.tournaments_and_contests,
  ...subscriptions.promo,
  ...Object.fromEntries(phones.map(({ phone, subscribed }) => [phone, subscribed])),
});

/** Despite its name, saves the short privacy form (feature `shortPrivacyForm`). */
function* getPrivacySettingsAction({ settings, phones }: ReturnType<typeof getPrivacySettings>) {
  const { ProfilePrivacy } = yield* context('API');
  // A phone that was confirmed meanwhile isn't in `phones`, and keeps its subscription.
  const isSubscribed = ({ phone, subscribed }: { phone: string; subscribed: boolean }) =>
    phones[phone] ? phones[phone] === 'true' : subscribed;
  const user = yield* requestAndVerify(
    () => ProfilePrivacy.savePrivacySettings(settings, phones),
    function* (player) {
      const { phones: storedPhones } = yield* call(() => ProfilePrivacy.loadSubscriptionSettings());
      // Example: with `settings.promo` 1 and the promo filter off, `false !== true` holds, so
      // promo is saved. If both are on or both are off, it isn't.
      const isSaved =
        storedPhones.every((entry) => entry.subscribed === isSubscribed(entry)) &&
        // A filter that is on unsubscribes the player from these e-mails.
        emailKinds.every((kind) => Boolean(player?.email_filters?.[kind]) !== Boolean(settings[kind]));
      return isSaved && player;
    },
  );
  // The response doesn't contain the SMS subscriptions, so they are stored here.
  const stored = yield* select(getPrivacySettingsSelector);
  // The texts 'true' and 'false' are both truthy, so `isSubscribed` first finds out whether the
  // form sent this phone, and only then compares the text. The phones are read after the request,
  // so one that was added during the save is kept.
  const savedPhones = stored.phones.map((entry) => ({ ...entry, subscribed: isSubscribed(entry) }));
  yield* put(setSubscriptionSettings({ ...stored, phones: savedPhones }));
  yield* put(savedNotice);
  yield* call(storeChangedUser, user);
}
