import { useSelector } from 'react-redux';
import { RunningAmount } from '@/_services/jackpots/RunningAmount';
import { getLoggedUserCurrency } from '@/_services/user/selectors';
import { getCurrencySettingsSelector } from '@/core/init-data/selectors';
import type { OdometrProps } from '@/ui/odometr';
import type { Tournament } from '../types';

interface PrizeFundProps extends Pick<OdometrProps, 'typographyStyles'> {
  tournament: Tournament;
}

/** A tournament's prize fund. A progressive fund grows between the server's updates. */
export function PrizeFund({ tournament, typographyStyles }: PrizeFundProps) {
  const { _id, prizeFundAmount, prizeFundReceivedAt, bankPeriod, bankDelta, bankAnimation } = tournament;
  const currency = useSelector(getLoggedUserCurrency);
  const multiplier = useSelector(getCurrencySettingsSelector)?.[currency ?? '']?.multiplier || 1;
  // Converts `bankDelta` from displayed units, such as mBTC, to hundredths of the currency.
  const difference = (bankDelta * 100) / multiplier;
  return (
    <RunningAmount
      amount={prizeFundAmount}
      receivedAt={prizeFundReceivedAt}
      difference={difference}
      updatePeriod={bankPeriod * 1000}
      // The last amount is stored under this id, so all cards of the tournament show the same.
      notComeBackToSmallerValue={String(_id)}
      currency={currency}
      typographyStyles={typographyStyles}
      animationSpeed={bankAnimation ? bankAnimation * 1000 : undefined}
    />
  );
}
