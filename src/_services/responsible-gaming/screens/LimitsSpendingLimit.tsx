/*
 * Shows the spending-limit page to logged-in players by passing its explanatory texts as children
 * to the amount form for the key `spend_limit`.
 */
import { useUserIsLogged } from '@/_services/user/hooks';
import { Typography } from '@/ui/typography';
import { useSpendingLimitsMessages } from '../messages';
import { LimitsAmountForm } from './LimitsAmountForm';

export function LimitsSpendingLimit() {
  const messages = useSpendingLimitsMessages();
  // Hooks must run in the same order on each render, so both are called before this return can
  // happen.
  if (!useUserIsLogged()) return null;
  return (
    <LimitsAmountForm limitKey="spend_limit">
      <Typography role="heading" size="lg">
        {messages.spendingLimits}
      </Typography>
      <Typography>{messages.spendingLimitsIsfFeature}</Typography>
      <Typography>{messages.importantToRemember}</Typography>
      <Typography>{messages.youCanSetSpendingLimit}</Typography>
      <Typography>{messages.requestsToDecrease}</Typography>
      <Typography>{messages.whenYouReachLimit}</Typography>
    </LimitsAmountForm>
  );
}
