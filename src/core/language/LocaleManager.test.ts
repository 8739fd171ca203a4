import { LocaleManager } from './LocaleManager';

it('falls back to the English text and picture', () => {
  const picture = { original: 'https://media.test/cup.jpg' };
  expect(LocaleManager.getFieldDataByLang('de', { ja: '', en: 'Cup' }, 'ja')).toBe('Cup');
  expect(LocaleManager.getPictureFieldDataByLang('de', { ja: { original: '' }, en: picture }, 'ja')).toBe(picture);
});

it('returns a valid locale for every slug', () => {
  const slugs = ['de', 'en-int', 'ru-ra', 'pt_br', 'ca', undefined];
  expect(slugs.map((slug) => LocaleManager.getIntlLocale(slug))).toEqual(['de', 'en', 'ru', 'en', 'en-CA', undefined]);
});
