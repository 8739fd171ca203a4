/*
 * Looks up the labels and sentences about payouts and unused bonuses with `t`. A component calls
 * the hook while rendering and picks the texts it needs; all of them are looked up on each call,
 * and the returned object is new each time.
 */
import { useTranslation } from '@/core/language/useTranslation';

/** Texts about payouts, without final punctuation. */
export function useCashierTranslations() {
  const { t } = useTranslation();
  return {
    bonusWillBeRemoved: t('By proceeding with the payout, these bonuses will be removed'),
    completeVerification: t('Complete Verification'),
    dearPlayer: t('Dear player'),
    hours: t('hours'),
    keepBonus: t('Keep bonus'),
    learnMore: t('Learn more about our'),
    min: t('min'),
    missingInfo: t("Looks like we're missing some info needed for your withdrawal"),
    payoutRules: t('Payout Rules'),
    removeBonus: t('Remove bonus'),
    sec: t('sec'),
    stillHaveUnusedBonus: t('Dear player! You still have an unused bonus'),
    tapToFinish: t("Tap below to finish up and you're good to go"),
    unusedBonus: t('You have an unused bonus'),
    verifyNow: t('Verify now'),
  };
}
