/*
 * Translates the texts of the picture captcha. "More than 3" has to agree with `CODE_LENGTH`,
 * which is 4.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function useLocalCaptchaTranslationMessages() {
  const { t } = useTranslation();
  return {
    placeholderCaptcha: t('Please, enter captcha'),
    fieldIsToShort: t('Need more than {{min_symbols}} symbols', { min_symbols: '3' }),
    newPicture: t('Refresh'),
  };
}
