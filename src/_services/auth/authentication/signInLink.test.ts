/*
 * Checks that a link yields its session id once, and only after `allowSignInLink`.
 */
import { allowSignInLink, takeSignInLink } from './signInLink';

const link = 'velmora://app/login?network=google&sid=s1#top';

it('accepts a session from one link, and only within a limited time after opening the browser', async () => {
  expect(await takeSignInLink(link)).toBeUndefined();

  await allowSignInLink();
  // A link without a session id doesn't use up the permission, so the next one still works.
  expect(await takeSignInLink('velmora://app/login?sid=')).toBeUndefined();
  expect(await takeSignInLink(link)).toBe('s1');
  expect(await takeSignInLink(link)).toBeUndefined();

  await allowSignInLink();
  // The age limit is exclusive, so 900,000 ms is already too old.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 15 * 60 * 1000);
  expect(await takeSignInLink(link)).toBeUndefined();
});
