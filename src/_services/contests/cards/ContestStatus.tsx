/*
 * Shows a label for a finished contest, a progress bar for an active one in which the player has
 * bet, and otherwise the bets that the round requires. Other states show nothing. The order of the
 * checks matters: the last one also takes the active contests that the progress bar has passed
 * over.
 */
import { PromoCardStat } from '@/_services/promotions/cards/PromoCardStat';
import { Amount } from '@/_services/user/amount';
import { useTranslation } from '@/core/language/useTranslation';
import { ProgressBar } from '@/ui/progress';
import { Typography } from '@/ui/typography';
import { useBetsCurrency } from '../hooks';
import type { Contest } from '../types';

interface ContestStatusProps {
  promoStatus: string;
  promoUserStatus: Contest['userStatus'];
  promoRound: number;
}

/** The player's progress towards the bets that the round requires. */
export function ContestStatus({ promoStatus, promoUserStatus, promoRound }: ContestStatusProps) {
  const { t } = useTranslation();
  // Both hooks run before the first return, so that their order is the same in every state.
  const currency = useBetsCurrency(promoUserStatus);
  const { current_bets_sum: current = 0, target_bets_sum: target = 0 } = promoUserStatus ?? {};

  if (promoStatus === 'finished') {
    // The size depends on the translated text: the 8 letters of `FINISHED` stay `xl`, while 9 or
    // more become `lg`.
    const finished = t('FINISHED');
    return (
      // Long translations are smaller, to fit into a third of the card.
      <Typography size={finished.length > 8 ? 'lg' : 'xl'} kind="success-500" align="center">
        {finished}
      </Typography>
    );
  }
  // Sums of 1000 and 5000 give a bar that stands at 1000 of 5000. A current sum of 0, also the
  // default without a status, goes on to the requirement below.
  if (promoStatus === 'active' && current) {
    return (
      <ProgressBar
        label={t('Your status')}
        mode="mini"
        size="full"
        withTitles
        max={target}
        current={current}
        renderMinValue={(value) => <Amount value={value} currency={currency} onlyValue />}
        renderMaxValue={(value) => <Amount value={value} currency={currency} onlyValue />}
        renderCurrentValue={(value) => <Amount value={value} currency={currency} />}
      />
    );
  }
  if (promoStatus === 'active' || promoStatus === 'upcoming') {
    return (
      <PromoCardStat title={`${t('Bets to qualify in round')} #${promoRound}:`}>
        <Amount value={target} currency={currency} />
      </PromoCardStat>
    );
  }
  return null;
}
