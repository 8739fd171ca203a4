/*
 * Checks the fallbacks of `LocaleManager`: from an empty translation to English, and from a slug
 * that `Intl` rejects to a locale it accepts.
 */
import { LocaleManager } from './LocaleManager';

it('shows the English text and picture to players whose language has none', () => {
  // The default language is German here, yet English comes before it. An empty text or address
  // counts as missing.
  const picture = { original: 'https://media.test/cup.jpg' };
  expect(LocaleManager.getFieldDataByLang('de', { ja: '', en: 'Cup' }, 'ja')).toBe('Cup');
  expect(LocaleManager.getPictureFieldDataByLang('de', { ja: { original: '' }, en: picture }, 'ja')).toBe(picture);
});

it('gives a locale that Intl takes for every slug', () => {
  // `pt_br` has an underscore, for which `Intl` throws, so it becomes English. An undefined slug
  // stays undefined.
  const locales = ['de', 'en-int', 'ru-ra', 'pt_br', undefined].map((slug) => LocaleManager.getIntlLocale(slug));
  expect(locales).toEqual(['de', 'en', 'ru', 'en', undefined]);
});
