/*
 * Checks that the trackers do nothing while their page globals are absent, and report once these
 * exist.
 */
import { trackGTM, trackRegistrationByFB, trackRegistrationByTwitter } from './marketingTrackers';

it('reports named events to the trackers that are there', () => {
  // These calls pass if they don't throw.
  trackGTM('deposit', 'player', 'EUR', '10.00');
  trackRegistrationByFB();
  trackRegistrationByTwitter();

  // The globals can be added after the import because the trackers look them up on each call.
  const page = Object.assign(globalThis, { dataLayer: [], fbq: jest.fn() });
  // Without an event name nothing is pushed, so the list below has one entry.
  trackGTM(undefined, 'player');
  trackGTM('deposit', 'player', 'EUR', '10.00');
  trackRegistrationByFB();
  expect(page.dataLayer).toEqual([{ event: 'deposit', user_id: 'player', currency: 'EUR', amount: '10.00' }]);
  expect(page.fbq).toHaveBeenCalledWith('track', 'CompleteRegistration');
});
