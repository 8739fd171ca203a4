/*
 * Hooks that return the translated texts for playing games and for the two currency modals as
 * plain objects. They call `useTranslation`, so the rules of hooks apply: call them
 * unconditionally while a component renders. The texts are looked up again on every call.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function usePlayGamesTranslationMessages() {
  const { t } = useTranslation();
  return {
    Status: t('Status'),
    demoTitle: t('You are playing in demo mode. Sign up to play for real money'),
    exitToLobby: t('Exit to Lobby'),
    playDemo: t('Play Demo'),
    playReal: t('Play for Real'),
    signIn: t('Sign In'),
    signUp: t('Sign Up'),
  };
}

export function useGameCurrencySelectorModalMessages() {
  const { t } = useTranslation();
  return {
    selectCurrency: t('Select currency'),
    pleaseSelect: t('Please select the currency you use to bet.'),
    selectedPreferences: t('Selected preferences can be changed at any time in settings menu.'),
    save: t('Save'),
  };
}

export function useGameCurrencyNotChosenModalMessages() {
  const { t } = useTranslation();
  return { balanceIn: t('Balance in'), play: t('Play') };
}
