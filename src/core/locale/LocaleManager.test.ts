import { LocaleManager } from './LocaleManager';

it('shows the English text and picture to players whose language has none', () => {
  const picture = { original: 'https://media.test/cup.jpg' };
  expect(LocaleManager.getFieldDataByLang('de', { ja: '', en: 'Cup' }, 'ja')).toBe('Cup');
  expect(LocaleManager.getPictureFieldDataByLang('de', { ja: { original: '' }, en: picture }, 'ja')).toBe(picture);
});
