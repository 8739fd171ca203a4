/*
 * Passes on i18next's default instance, the same one that `useTranslation` listens to.
 */
import i18n from 'i18next';

export default i18n;

export async function waitUntilLoaded(tries = 0): Promise<void> {}
