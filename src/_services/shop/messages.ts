/*
 * Collects the translated texts of the shop's modal and notices in one hook. They are looked up
 * anew on every call, and `otherOffers` is a function because its text contains a name.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function useShopMessages() {
  const { t } = useTranslation();
  return {
    bestSellers: t('Best sellers'),
    cancel: t('Cancel'),
    payment: t('Payment for this offer will be deducted from your balance.'),
    deposit: t('Deposit'),
    dontHaveEnoughMoney: t("You don't have enough money to pay for this item"),
    activate: t('Activate'),
    successfullyPurchased: t('The item has been successfully purchased'),
    thereIsNothing: t('Oops! There is nothing on the shelves right now. Please come back later.'),
    otherOffers: (name: string) => t(`Other offers in ${name}:`),
  };
}
