/*
 * Translates the jackpot titles; being a hook, it must be called while rendering.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function useJackpotTranslationMessages() {
  const { t } = useTranslation();
  return {
    CasinoJackpot: t('CASINO JACKPOT'),
    Jackpot: t('JACKPOT'),
    RTJackpot: t('Red Tiger Jackpot'),
  };
}
