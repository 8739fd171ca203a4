/*
 * Explains the deposit limit and places `LimitsAmountForm` below the explanation. The texts are
 * passed as children, so the form decides where they go, and this page keeps no state of its own.
 */
import { useAmount } from '@/_services/user/amount';
import { useUserIsLogged } from '@/_services/user/hooks';
import { Typography } from '@/ui/typography';
import { useDepositsLimitMessages } from '../messages';
import { LimitsAmountForm } from './LimitsAmountForm';

/** The server's name of the deposit limit. */
const LIMIT_KEY = 'cash_spend_limit';

/** In hundredths. */
const EXAMPLE_AMOUNT = 5000;

export function LimitsDepositsLimit() {
  const messages = useDepositsLimitMessages();
  const { getAmount } = useAmount();
  // The hooks above run before this exit, so their order is the same with and without a logged-in
  // user.
  if (!useUserIsLogged()) return null;
  // The example amount of 5000 hundredths stands for 50 units of currency.
  return (
    <LimitsAmountForm limitKey={LIMIT_KEY}>
      <Typography role="heading" size="lg">
        {messages.depositLimits}
      </Typography>
      <Typography>{messages.settingDeposit}</Typography>
      <Typography>{messages.youCanSetDeposit}</Typography>
      <Typography>{messages.forExample(getAmount({ value: EXAMPLE_AMOUNT, hideCoins: true }))}</Typography>
      <Typography>{messages.settingDepositLimit}</Typography>
      <Typography>{messages.whenYouReachLimit}</Typography>
      <Typography>{messages.remember}</Typography>
    </LimitsAmountForm>
  );
}
