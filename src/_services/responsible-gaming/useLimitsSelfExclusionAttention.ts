/*
 * Builds the sentence that warns a player about cashback and rebate they lose by staying away for
 * `minutes`. The end of the absence is compared with the due date of both kinds from the cashback
 * settings, and the player's amounts with the minimum for their currency. The two outcomes pick
 * one of three sentences, or an empty text if nothing is lost.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { useUser } from '@/_services/user/hooks';
import { getInitDataCashbackSettings } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { convertToLocalTimeInMs } from './dates';

const MINUTE = 60_000;

/** Returns a warning about the cashback lost during an absence of the given length. */
export function useLimitsSelfExclusionAttention(minutes: number) {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const user = useUser();
  const { minValues, nextData } = useSelector(getInitDataCashbackSettings);
  // `Date.now` is passed uncalled, so React calls it on the first render only and the result stays
  // the same between renders. With 1440 minutes the absence ends 86,400,000 ms after that moment:
  // cashback due in 10 hours falls inside it, cashback due in 30 hours does not.
  const [now] = useState(Date.now);
  // This return has to stay below all hooks, because React needs the same hooks in the same order
  // on every render.
  if (!user) return { attention: '' };

  /** Cashback above the minimum is lost if it is due before the absence ends. */
  const isForfeited = (kind: 'regular_cashback' | 'bet_cashback', amount = 0) =>
    now + minutes * MINUTE > convertToLocalTimeInMs(nextData?.[kind]) &&
    amount > (minValues?.[kind]?.[user.currency ?? ''] ?? 0);
  // The comparison is strict: an amount equal to the minimum is not reported. Without a minimum
  // for the currency, 0 is used, so an amount of 0 or a missing one gives no warning.
  const losesCashback = isForfeited('regular_cashback', user.cashback_amount);
  const losesRebate = isForfeited('bet_cashback', user.bet_cashback);

  const cashback = getAmount({ value: user.cashback_amount });
  const rebate = getAmount({ value: user.bet_cashback });
  // Tested first, since either of the single cases below would also match and name just one of the
  // two amounts.
  if (losesCashback && losesRebate) {
    return {
      attention: t(
        'Please be aware that you will be forfeiting all unqualified bonus funds, including your {{rebate}} rebate and {{cashback}} cashback.',
        { rebate, cashback },
      ),
    };
  }
  if (losesCashback) {
    return {
      attention: t(
        'Please be aware that you will be forfeiting all unqualified bonus funds, including your {{cashback}} cashback.',
        { cashback },
      ),
    };
  }
  if (losesRebate) {
    return {
      attention: t(
        // The translation key has no full stop.
        'Please be aware that you will be forfeiting all unqualified bonus funds, including your {{rebate}} rebate',
        { rebate },
      ),
    };
  }
  return { attention: '' };
}
