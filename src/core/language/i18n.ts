import i18n from 'i18next';
import { initReactI18next } from 'react-i18next/initReactI18next';
import { createBackoff } from '@/core/backoff';
import { setPageLanguage, textElement } from '@/platform/pageLanguage';
import { LocaleManager } from './LocaleManager';
import { numberedPlurals } from './numberedPlurals';
import { translationFiles } from './translationFiles';

const NAMESPACE = 'messages';
// In ms.
const FIRST_RETRY_DELAY = 5_000;
const CHECK_INTERVAL = 100;

/** The app waits at most 30 s for the English translations. */
const MAX_CHECKS = 300;

i18n
  .use(translationFiles)
  .use(numberedPlurals)
  .use(initReactI18next)
  .init({
    lng: 'en',
    fallbackLng: 'en',
    load: 'currentOnly',
    cleanCode: true,
    lowerCaseLng: true,
    ns: NAMESPACE,
    defaultNS: NAMESPACE,
    fallbackNS: NAMESPACE,
    // The keys are English sentences, which may contain separators.
    nsSeparator: false,
    keySeparator: false,
    returnEmptyString: false,
    interpolation: { escapeValue: false },
    // Lets a browser translate the page without breaking React's updates.
    react: { transWrapTextNodes: textElement },
  });

let isEnglishMissing = false;
i18n.on('failedLoading', (language: string) => {
  isEnglishMissing ||= language === 'en';
});

const englishTranslations = new Promise<void>((resolve) => {
  i18n.on('loaded', (languages: object) => 'en' in languages && resolve());
});

i18n.on('languageChanged', (code) => setPageLanguage(LocaleManager.getIntlLocale(code)));

export default i18n;

let chosenLanguage = '';

const hasTranslations = (code: string) => i18n.hasResourceBundle(code, NAMESPACE);

/** Switches to a language once its translations have loaded. */
export async function switchTranslations(language: string) {
  const code = language.toLowerCase();
  chosenLanguage = code;
  // i18next doesn't retry failed languages by itself. `changeLanguage` waits for this request.
  if (!hasTranslations(code)) i18n.reloadResources([code], NAMESPACE);
  await i18n.changeLanguage(code);
  if (!hasTranslations(code)) retryLater(code, createBackoff(FIRST_RETRY_DELAY));
}

function retryLater(code: string, nextDelay: () => number) {
  setTimeout(async () => {
    await i18n.reloadResources([code], NAMESPACE);
    if (code !== chosenLanguage) return;
    if (hasTranslations(code)) await i18n.changeLanguage(code);
    else retryLater(code, nextDelay);
  }, nextDelay());
}

/** Waits for the English translations, the fallback for all other languages. */
export async function waitUntilLoaded(tries = 0): Promise<void> {
  if (i18n.isInitialized && hasTranslations('en')) return;
  if (isEnglishMissing || tries >= MAX_CHECKS) throw new Error('i18n loading timeout');

  await Promise.race([englishTranslations, new Promise((resolve) => setTimeout(resolve, CHECK_INTERVAL))]);
  return waitUntilLoaded(tries + 1);
}
