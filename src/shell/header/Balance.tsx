/*
 * Shows the player's active balance as a link to the account's balance page. The same value and
 * currency are formatted twice: the visible text leaves out the currency if several currencies are
 * enabled, while the accessibility label is built without `onlyValue`. Screen readers therefore
 * get the same label in both cases.
 */
import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { getLoggedUserCurrency, getUserActiveBalance } from '@/_services/user/selectors';
import { getIsMultiCurrencyEnabledSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { Link } from '@/ui/typography';

/** The player's balance, linked to its details. Omits the currency if the header has a currency selector. */
export function Balance() {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const balance = useSelector(getUserActiveBalance);
  const currency = useSelector(getLoggedUserCurrency);
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  return (
    <Link
      to="/account/profile/balance"
      accessibilityLabel={`${t('Balance')}: ${getAmount({ value: balance, currency })}`}
      kind="secondary-13"
      numberOfLines={1}
    >
      {getAmount({ value: balance, currency, onlyValue: Boolean(isMultiCurrency) })}
    </Link>
  );
}
