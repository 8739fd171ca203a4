import { userAuthenticationState } from '@/_services/auth/authentication/types';
import { emailConfirmationState } from '@/_services/auth/email-confirmation/types';
import { registrationState } from '@/_services/auth/registration/types';
import { fillRequiredFieldsState } from '@/_services/auth/required-fields/types';
import { cashierState } from '@/_services/cashier/types';
import { cmsPageState } from '@/_services/cms/types';
import { contributionsState } from '@/_services/contributions/types';
import { eventStreamState } from '@/_services/event-stream/types';
import { filtersState } from '@/_services/filters/types';
import { freeMoneyState } from '@/_services/free-money/types';
import { friendBonusState } from '@/_services/friend-bonus/types';
import { achievementsState } from '@/_services/game/achievements/types';
import { gameNativeState } from '@/_services/game/native/types';
import { gameState } from '@/_services/game/types';
import { promoActiveBonusesState } from '@/_services/gifts/active-bonuses/types';
import { bonusHistoryState } from '@/_services/gifts/bonus-history/types';
import { promoGiftsState } from '@/_services/gifts/types';
import { jackpotsState } from '@/_services/jackpots/types';
import { kestrixState } from '@/_services/kestrix/types';
import { onboardingState } from '@/_services/onboarding/types';
import { profileFileUploaderState } from '@/_services/profile/file-uploader/types';
import { profileHistoryGamesState } from '@/_services/profile/history-games/types';
import { profileHistoryTransactionsState } from '@/_services/profile/history-transactions/types';
import { profilePrivacyState } from '@/_services/profile/privacy/types';
import { profileSecurityState } from '@/_services/profile/security/types';
import { twoFactorAuthState } from '@/_services/profile/two-factor-auth/types';
import { profileVerificationState } from '@/_services/profile/verification/types';
import { pushChatState } from '@/_services/push-chat/types';
import { rebateState } from '@/_services/rebate/types';
import { profileLimitsState } from '@/_services/responsible-gaming/types';
import { seoState } from '@/_services/seo/types';
import { shopState } from '@/_services/shop/types';
import { sportState } from '@/_services/sport/types';
import { footerState } from '@/shell/footer/types';

/** How the features' slices start. Their reducers come after the first page, and catch up with what was said before. */
export const slices = {
  gameNative: gameNativeState,
  jackpots: jackpotsState,
  eventStream: eventStreamState,
  cmsPage: cmsPageState,
  userAuthentication: userAuthenticationState,
  userEmailConfirmation: emailConfirmationState,
  promoGifts: promoGiftsState,
  promoActiveBonuses: promoActiveBonusesState,
  filters: filtersState,
  SEO: seoState,
  sport: sportState,
  fillRequiredFields: fillRequiredFieldsState,
  cashier: cashierState,
  game: gameState,
  achievements: achievementsState,
  kestrix: kestrixState,
  profileFileUploader: profileFileUploaderState,
  profileVerification: profileVerificationState,
  profileSecurity: profileSecurityState,
  profileHistoryGames: profileHistoryGamesState,
  profileHistoryTransactions: profileHistoryTransactionsState,
  profileLimits: profileLimitsState,
  twoFactorAuth: twoFactorAuthState,
  profilePrivacy: profilePrivacyState,
  registration: registrationState,
  contributions: contributionsState,
  onboarding: onboardingState,
  promoShop: shopState,
  bonusHistory: bonusHistoryState,
  pushChat: pushChatState,
  rebate: rebateState,
  friendBonus: friendBonusState,
  footer: footerState,
  freeMoney: freeMoneyState,
};
