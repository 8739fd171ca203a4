/*
 * Builds the translated texts that the payout hint hooks put on their cards. Texts that need no
 * data are ready values, and the others are functions that take raw amounts from the hint. An
 * amount goes through getAmount first, and `t` then places the formatted result in the sentence.
 * The sentences are also the translation keys, so a change of wording needs a change in the
 * translations.
 */
import { useAmount } from '@/_services/user/amount';
import { useTranslation } from '@/core/language/useTranslation';
import type { CashierPayoutHint } from '../../records';

/**
 * Both `warnings` and `low_balance` may be absent in the record. Removing undefined at both levels
 * gives the type of the object itself.
 */
type LowBalance = NonNullable<NonNullable<CashierPayoutHint['warnings']>['low_balance']>;

/** Texts of payout hints. Titles are lists of lines, and amounts are in hundredths. */
export function usePayoutHintTranslationMessages() {
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  return {
    // Gives two lines. In EUR, a balance of 850 and a minimum of 2000 become "Your balance: €8.50"
    // and "Minimal withdrawal amount €20.00".
    warningsLowBalanceTitle: ({ user_balance, min_withdrawal_value }: LowBalance, currency?: string, lang?: string) => [
      t('Your balance: {{userBalance}}', { userBalance: getAmount({ value: user_balance, currency, lang }) }),
      t('Minimal withdrawal amount {{minWithdrawal}}', {
        minWithdrawal: getAmount({ value: min_withdrawal_value, currency, lang }),
      }),
    ],
    // Only `value` is an amount. The percentage is inserted as it is, so 15,000 and 10 in EUR give
    // a 10% fee until €150.00.
    warningsTurnoverNotEnoughTitle: (
      value: number | undefined,
      commission_percent: number | undefined,
      currency?: string,
      lang?: string,
    ) => [
      t('{{commission_percent}}% fee may be applied until {{turnover}} bet turnover is complete', {
        commission_percent,
        turnover: getAmount({ value, currency, lang }),
      }),
    ],
    // This text has a fixed percentage.
    warningsNextPayoutWithCommissionTitle: [
      t('10% fee will be applied to all further payouts requested within 24 hours'),
    ],
    // A value of 2500 in EUR is shown as €25.00.
    errorActiveBonusbalanceTitle: (value: number, currency?: string, lang?: string) => [
      t('Your current bonus balance {{activeBonus}}', { activeBonus: getAmount({ value, currency, lang }) }),
    ],
    errorActiveBonusbalanceText: t('Make sure all bonuses are wagered before requesting withdrawal'),
    errorUserDocsTitle: [
      t('Make sure you have verified all the required information to receive your withdrawal faster'),
    ],
    errorPursesConfirmationRequiredTitle: (userEmail: string) => [
      t('Please confirm your new payment method by clicking link we sent you via {{userEmail}}', { userEmail }),
    ],
    // A sum of 5000 in EUR is shown as €50.00.
    successBasicTitle: (value: number | undefined, currency?: string, lang?: string) => [
      t('Available for withdrawal: {{withdrawalSum}}', { withdrawalSum: getAmount({ value, currency, lang }) }),
    ],
    /** Label of a time such as "01:05:00". */
    successBasicText: t('The average withdraw time at the moment'),
  };
}
