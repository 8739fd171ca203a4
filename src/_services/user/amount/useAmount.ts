/*
 * Connects the amount formatter to the store: language, currency and currency settings are read by
 * hooks and passed to `AmountManager` with each call.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { getCurrencySettingsSelector } from '@/core/init-data/selectors';
import { type AmountFormat, AmountManager } from '@/core/language/AmountManager';
import { useLang } from '@/core/language/hooks';
import { getLoggedUserCurrency } from '../selectors';

/** Returns `getAmount`, which formats amounts in the player's language and currency. */
export function useAmount() {
  const currentLang = useLang();
  const playersCurrency = useSelector(getLoggedUserCurrency);
  const currencySettings = useSelector(getCurrencySettingsSelector);

  // Memoized, so components can list it as a dependency. The fallbacks use `||`, so an empty
  // currency or language counts as missing, just like null. A `lang` or `currency` from the caller
  // wins over the player's.
  const getAmount = useCallback(
    ({ currency, value, lang, ...options }: Omit<AmountFormat, 'currencySettings'>) =>
      AmountManager.getIntNumberFormat({
        ...options,
        currency: currency || playersCurrency,
        lang: lang || currentLang,
        value: value || 0,
        currencySettings,
      }),
    [currentLang, playersCurrency, currencySettings],
  );
  return { getAmount };
}
