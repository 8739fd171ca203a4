/*
 * Turns the payout hint in the store into the props of a card. Each hook reads its own part of the
 * hint, takes the texts from usePayoutHintTranslationMessages and returns undefined if it has
 * nothing to show. PayoutHints calls all three on each render and takes the first defined result,
 * so undefined is what passes control to the next hook. Within a hook, the order of the checks is
 * the order of priority.
 */
import { useSelector } from 'react-redux';
import { getUserEmail } from '@/_services/user/selectors';
import {
  getCashierPayoutHintCurrencySelector,
  getCashierPayoutHintDateErrorsSelector,
  getCashierPayoutHintDateSuccessSelector,
  getCashierPayoutHintDateWarningsSelector,
} from '../../selectors';
import type { HintProps } from './Hint';
import { usePayoutHintTranslationMessages } from './usePayoutHintTranslationMessages';

/** Returns the first reason that blocks a payout. */
export function usePayoutHintError(): HintProps | undefined {
  const texts = usePayoutHintTranslationMessages();
  const errors = useSelector(getCashierPayoutHintDateErrorsSelector);
  const currency = useSelector(getCashierPayoutHintCurrencySelector);
  const email = useSelector(getUserEmail);
  const bonusBalance = errors?.active_bonusbalance;
  // A balance of 0 doesn't block a payout: 2500 returns this card, while 0 goes on to the
  // documents.
  if (bonusBalance) {
    const title = texts.errorActiveBonusbalanceTitle(bonusBalance, currency);
    return { status: 'error', title, text: texts.errorActiveBonusbalanceText };
  }
  // An empty list is truthy too, so `user_docs: []` still shows the card, with its title and no
  // documents to list.
  if (errors?.user_docs) {
    const { user_docs: documents, allowed_docs: allowedDocuments } = errors;
    return { status: 'default', title: texts.errorUserDocsTitle, documents, allowedDocuments };
  }
  if (errors?.purses_confirmation_required) {
    return { status: 'error', title: texts.errorPursesConfirmationRequiredTitle(email) };
  }
}

/**
 * Returns one warning at most. A low balance hides the turnover warning, which in turn hides the
 * general one about commission.
 */
export function usePayoutHintWarning(): HintProps | undefined {
  const texts = usePayoutHintTranslationMessages();
  const warnings = useSelector(getCashierPayoutHintDateWarningsSelector);
  const currency = useSelector(getCashierPayoutHintCurrencySelector);
  // The fallback lets the destructuring work when there are no warnings, as before the hint has
  // loaded.
  const { low_balance, turnover_not_enough, next_payout_with_commission } = warnings ?? {};
  if (low_balance) return { status: 'warning', title: texts.warningsLowBalanceTitle(low_balance, currency) };
  if (turnover_not_enough) {
    const { bets_left, commission_percent } = turnover_not_enough;
    return { status: 'warning', title: texts.warningsTurnoverNotEnoughTitle(bets_left, commission_percent, currency) };
  }
  if (next_payout_with_commission) return { status: 'warning', title: texts.warningsNextPayoutWithCommissionTitle };
}

export function usePayoutHintSuccess(): HintProps | undefined {
  const texts = usePayoutHintTranslationMessages();
  const success = useSelector(getCashierPayoutHintDateSuccessSelector);
  const currency = useSelector(getCashierPayoutHintCurrencySelector);
  // Without a success part, `&&` passes on its undefined, and no card is shown.
  return (
    success && {
      status: 'success',
      title: texts.successBasicTitle(success.withdrawal_sum, currency),
      text: `${texts.successBasicText}:`,
      // Only a time such as "01:05:00" is shown. The unit of a plain number isn't known.
      time: success.payout_median_time?.includes(':') ? success.payout_median_time : undefined,
    }
  );
}
