/*
 * Translates the headings and button labels of a game's info page, so its sections share one list
 * of texts.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function useSeoMessages() {
  const { t } = useTranslation();
  return {
    gameInformation: t('Game information'),
    overallImpression: t('Overall impression'),
    summary: t('Summary'),
    pros: t('Pros'),
    cons: t('Cons'),
    signIn: t('Sign In Now'),
    signUp: t('Sign Up Now'),
    playDemo: t('Play Demo'),
    playForReal: t('Play for Real'),
  };
}
