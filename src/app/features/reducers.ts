import type { Reducer } from '@reduxjs/toolkit';
import { userAuthentication } from '@/_services/auth/authentication/reducer';
import { emailConfirmationReducer } from '@/_services/auth/email-confirmation/reducer';
import { userRegistration } from '@/_services/auth/registration/reducer';
import { fillRequiredFieldsReducer } from '@/_services/auth/required-fields/reducer';
import { cashierReducers } from '@/_services/cashier/reducer';
import { cmsReducer } from '@/_services/cms/reducer';
import { contributionReducer } from '@/_services/contributions/reducer';
import { eventStreamReducer } from '@/_services/event-stream/reducer';
import { filtersReducers } from '@/_services/filters/reducer';
import { freeMoneyReducer } from '@/_services/free-money/reducer';
import { friendBonusReducer } from '@/_services/friend-bonus/reducer';
import { achievementsReducers } from '@/_services/game/achievements/reducer';
import { gameNative } from '@/_services/game/native/reducer';
import { gameReducers } from '@/_services/game/reducer';
import { activeBonusesReducers } from '@/_services/gifts/active-bonuses/reducer';
import { bonusHistoryReducers } from '@/_services/gifts/bonus-history/reducer';
import { giftsReducers } from '@/_services/gifts/reducer';
import { jackpotsReducer } from '@/_services/jackpots/reducer';
import { kestrixReducer } from '@/_services/kestrix/reducer';
import { onboardingReducers } from '@/_services/onboarding/reducer';
import { profileFileUploader } from '@/_services/profile/file-uploader/reducer';
import { profileHistoryGames } from '@/_services/profile/history-games/reducer';
import { profileHistoryTransactions } from '@/_services/profile/history-transactions/reducer';
import { profilePrivacy } from '@/_services/profile/privacy/reducer';
import { profileSecurity } from '@/_services/profile/security/reducer';
import { userTwoFactorAuth } from '@/_services/profile/two-factor-auth/reducer';
import { profileVerification } from '@/_services/profile/verification/reducer';
import { pushChatReducer } from '@/_services/push-chat/reducer';
import { rebateReducer } from '@/_services/rebate/reducer';
import { profileLimits } from '@/_services/responsible-gaming/reducer';
import { seoReducer } from '@/_services/seo/reducer';
import { shopReducers } from '@/_services/shop/reducer';
import { sportReducer } from '@/_services/sport/reducer';
import type { slices } from '@/app/slices';
import { footerReducer } from '@/shell/footer/reducer';

/** Each slice of `app/slices` with what changes it. */
export const reducers: { [Name in keyof typeof slices]: Reducer<(typeof slices)[Name]> } = {
  gameNative,
  jackpots: jackpotsReducer,
  eventStream: eventStreamReducer,
  cmsPage: cmsReducer,
  userAuthentication,
  userEmailConfirmation: emailConfirmationReducer,
  promoGifts: giftsReducers,
  promoActiveBonuses: activeBonusesReducers,
  filters: filtersReducers,
  SEO: seoReducer,
  sport: sportReducer,
  fillRequiredFields: fillRequiredFieldsReducer,
  cashier: cashierReducers,
  game: gameReducers,
  achievements: achievementsReducers,
  kestrix: kestrixReducer,
  profileFileUploader,
  profileVerification,
  profileSecurity,
  profileHistoryGames,
  profileHistoryTransactions,
  profileLimits,
  twoFactorAuth: userTwoFactorAuth,
  profilePrivacy,
  registration: userRegistration,
  contributions: contributionReducer,
  onboarding: onboardingReducers,
  promoShop: shopReducers,
  bonusHistory: bonusHistoryReducers,
  pushChat: pushChatReducer,
  rebate: rebateReducer,
  friendBonus: friendBonusReducer,
  footer: footerReducer,
  freeMoney: freeMoneyReducer,
};
