import { useTranslation } from '@/core/language/useTranslation';

/** Translated texts of the VIP programme. */
export function useVipMessages() {
  const { t } = useTranslation();
  return {
    rebate: t('Rebate'),
    cashback: t('Cashback'),
    myStatus: t('My Status'),
    playerPerksDescription: t('Player Perks description'),
    statusBonuses: t('Status Bonuses'),
    current: t('Current'),
    // Separate from the key "Next" of buttons, which may need another translation.
    next: t(['Next_status', 'Next']),
    rebateFrequency: t('Rebate Frequency'),
    cashbackFrequency: t('Cashback Frequency'),
    date: t('Date'),
    level: t('Level'),
    perk_info: t('Perk info'),
    counts_bets_sum: t('Counts bets sum of the best 2 of last 4 months + current month'),
    ok: t('Ok'),
    perk_history: t('Perk History'),
    best_months: t('Best 2 months'),
    current_month: t('Current month'),
  };
}
