import { useSelector } from 'react-redux';
import { getLoggedUserCurrency, getUserActiveBalance } from '@/_services/user/selectors';
import { getCurrencySettingsSelector, getIsMultiCurrencyEnabledSelector } from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import { LocaleManager } from '@/core/locale/LocaleManager';
import { useMakeUrl } from '@/core/routing/hooks';
import { Link } from '@/ui/typography';

/** The player's money, as a link to its details. With several wallets the currency stands beside it, not in it. */
export function Balance() {
  const { makeUrl } = useMakeUrl();
  const lang = useLang();
  const balance = useSelector(getUserActiveBalance);
  const currency = useSelector(getLoggedUserCurrency) ?? '';
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  const { symbol = currency, minor_units: digits = 0 } = useSelector(getCurrencySettingsSelector)?.[currency] ?? {};

  const amount = (balance / 100).toLocaleString(LocaleManager.getCorrectLocale(lang), {
    minimumFractionDigits: digits,
    maximumFractionDigits: digits,
  });
  return (
    <Link to={makeUrl({ to: '/account/profile/balance' })} kind="secondary-13" numberOfLines={1}>
      {isMultiCurrency ? amount : `${symbol}${amount}`}
    </Link>
  );
}
