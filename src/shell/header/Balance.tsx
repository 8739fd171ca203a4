import { useSelector } from 'react-redux';
import { Amount } from '@/_services/user/amount';
import { getLoggedUserCurrency, getUserActiveBalance } from '@/_services/user/selectors';
import { getIsMultiCurrencyEnabledSelector } from '@/core/init-data/selectors';
import { Link } from '@/ui/typography';

/** The player's money, as a link to its details. With several wallets the currency stands beside it, not in it. */
export function Balance() {
  const balance = useSelector(getUserActiveBalance);
  const currency = useSelector(getLoggedUserCurrency);
  const isMultiCurrency = useSelector(getIsMultiCurrencyEnabledSelector);
  return (
    <Link to="/account/profile/balance" kind="secondary-13" numberOfLines={1}>
      <Amount value={balance} currency={currency} onlyValue={Boolean(isMultiCurrency)} />
    </Link>
  );
}
