/*
 * Checks that markup in the arguments adds no tags to the page, and that `&` starts no second
 * `onload` parameter.
 */
import { buildRecaptchaPage } from './recaptchaPage';

it('escapes the key and the action', () => {
  const page = buildRecaptchaPage('key"></script><b>&onload=x', 'user_login</script>');
  expect(page.match(/<\/?\w+/g)).toEqual(buildRecaptchaPage('key', 'user_login').match(/<\/?\w+/g));
  expect(page).toContain('%26onload%3Dx&amp;onload=onRecaptchaLoadCallback"');
});
