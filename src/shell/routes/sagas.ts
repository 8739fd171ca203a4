/*
 * Turns every changeRoute action into a change of the history, followed by the messages that the
 * new location's query asks for. A confirmation link takes a short way: its location is replaced
 * by one without the parameter, and nothing else is navigated. Other locations are compared with
 * the previous one, old notifications are cleared, the history is changed, and only then do the
 * notice and the chat appear. Both ways work on a parsed copy of the location in which absent
 * parts have defaults.
 */
import { createPath, parsePath, type To } from 'history';
import { delay, put, select } from 'typed-redux-saga';
import { showGiftOnboarding } from '@/_services/gifts/onboarding/actions';
import { setSupportChatPopupStateAction } from '@/_services/support/actions';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector } from '@/core/init-data/selectors';
import { trackRegistrationByTwitter } from '@/core/marketingTrackers';
import { changeRoute } from '@/core/routing/actions';
import { LocationManager } from '@/core/routing/LocationManager';
import { context } from '@/core/saga/context';
import { takeEach } from '@/core/saga/watchers';
import { settings } from '@/core/settings';
import { ESystemModalNames, sagaSystemModal } from '@/system/modals/system/modals';
import { removeAllNotification } from '@/system/notifications/actions';
import { ESystemNotificationNames, sagaSystemNotification } from '@/system/notifications/system/notifications';

type Query = Record<string, string>;

/** Delays after the navigation, in ms. */
const NOTICE_DELAY = 100;
const CHAT_DELAY = 500;

export function* routerSaga() {
  yield* takeEach(changeRoute, navigate);
}

/** Navigates, and shows the notice, modal or chat that the new location's query asks for. */
function* navigate({ action, prev, next }: ReturnType<typeof changeRoute>) {
  const { instance: history } = yield* context('history');
  const newLocation = parseLocation(next.location);
  const query = locationSearchToQueryForSaga(newLocation.search);

  // "1": the player has confirmed the e-mail address, "2": the phone number or a new account.
  if (query.confirmed === '1' || query.confirmed === '2') {
    // Only `confirmed` is taken out, so `?confirmed=1&tab=2` becomes `?tab=2`. With the parameter
    // gone from the history entry, a reload or a return to it doesn't show the message again.
    const rest = new URLSearchParams(newLocation.search);
    rest.delete('confirmed');
    history.replace({ pathname: newLocation.pathname, search: rest.toString() }, next.state);
    yield* put(showGiftOnboarding());
    if (query.confirmed === '1') yield* showEmailConfirmed();
    // Leaves before the notifications are cleared. It also means that showNotice never gets
    // `confirmed` as "1" or "2".
    return;
  }

  // The hash doesn't count, as parseLocation drops it: `/a?x=1` and `/a?x=1#b` are the same page.
  // Without `prev` the result is falsy as well, so only "init" passes the next check.
  const isOtherPage = prev && createPath(parseLocation(prev)) !== createPath(newLocation);
  // "init" is the first location, which is already open.
  if (action !== 'init' && !isOtherPage) return;

  // Has to come before showNotice, or the new notice would be removed together with the old ones.
  yield* put(removeAllNotification());
  // The action doubles as the name of the history method. It gets the original location, which
  // still has its hash, not the parsed copy.
  if (action !== 'init') history[action](next.location, next.state);
  yield* showNotice(query);
  if (query['online-support'] === '1') {
    yield* delay(CHAT_DELAY);
    yield* put(setSupportChatPopupStateAction('show'));
  }
}

function* showEmailConfirmed() {
  yield* delay(NOTICE_DELAY);
  yield* put(
    sagaSystemNotification(ESystemNotificationNames.locationQueryEmailConfirmAlert, {
      status: 'success',
      showOnAllPages: true,
    }),
  );
}

/**
 * Shows at most one message, for the first parameter in this order that has a value:
 * `?purse_confirmed=1&gamstop=1` gives only the purse notification. The feature flag is read only
 * when it comes to `selfExcluded`.
 */
function* showNotice({ confirmed, purse_confirmed, gamstop, selfExcluded }: Query) {
  if (confirmed) {
    // Values other than "1" and "2" report a registration.
    trackRegistrationByTwitter(settings.twitterRegistration);
  } else if (purse_confirmed) {
    yield* put(
      sagaSystemNotification(ESystemNotificationNames.purseConfirmed, { status: 'info', showOnAllPages: true }),
    );
  } else if (gamstop) {
    yield* put(sagaSystemModal(ESystemModalNames.gamStopModal));
  } else if (selfExcluded && (yield* select(getIsFeatureFlagEnableSelector(EFeatureFlags.UK_T431_GAMSTOP)))) {
    yield* put(sagaSystemNotification(ESystemNotificationNames.infoGreatBritan, { status: 'info' }));
  }
}

/**
 * The empty object lets callers read or destructure parameters without a check when there is no
 * query.
 */
export function locationSearchToQueryForSaga(search: string | undefined): Query {
  return LocationManager.locationSearchToQuery(search) || {};
}

/**
 * Objects are turned into a string first, so both forms of a location are parsed alike. An empty
 * string gives the pathname "/" and an empty search.
 */
function parseLocation(location: To) {
  const { pathname = '/', search = '' } = parsePath(typeof location === 'string' ? location : createPath(location));
  return { pathname, search };
}
