/*
 * Collects the referral page's texts in one hook. Since it calls `useTranslation`, it must follow
 * the rules of hooks and run at a component's top level.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function useFriendBonusTranslationMessages() {
  const { t } = useTranslation();
  return {
    universalLink: t('Your universal ref link'),
    universalLinkHelperText: t('Please verify your account in order to use and share the link'),
    termsAndConditions: t('Referral program Terms and Conditions'),
    friendInviteHistory: t('Friend Invite History'),
    player: t('Player'),
    date: t('Date'),
    bonus: t('Bonus'),
    emptyInvitedFriends: t("You haven't invited any friends"),
  };
}
