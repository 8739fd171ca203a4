/*
 * Describes the whole Redux state in two halves. Late features supply real initial objects, from
 * which `createRootReducer` builds their placeholders and `RootState` takes their types, so a new
 * key there reaches both. The other half is declared as types only, and its values come from
 * `firstBundleReducers`. The `import type` lines disappear when compiled, while the plain imports
 * load their modules together with this one.
 */
import type { AllPromoState } from '@/_services/all-promo/types';
import { userAuthenticationState } from '@/_services/auth/authentication/types';
import type { SystemCaptchaState } from '@/_services/auth/captcha/types';
import { emailConfirmationState } from '@/_services/auth/email-confirmation/types';
import { registrationState } from '@/_services/auth/registration/types';
import { fillRequiredFieldsState } from '@/_services/auth/required-fields/types';
import type { BannerSliderState } from '@/_services/banner-slider/types';
import { cashierState } from '@/_services/cashier/types';
import { cmsPageState } from '@/_services/cms/types';
import type { ContestsState } from '@/_services/contests/types';
import { eventStreamState } from '@/_services/event-stream/types';
import { freeMoneyState } from '@/_services/free-money/types';
import { friendBonusState } from '@/_services/friend-bonus/types';
import { achievementsState } from '@/_services/game/achievements/types';
import { gameNativeState } from '@/_services/game/native/types';
import { seoState } from '@/_services/game/seo/types';
import { gameState } from '@/_services/game/types';
import { contributionsState } from '@/_services/games/contributions/types';
import { filtersState } from '@/_services/games/filters/types';
import type { GamesState } from '@/_services/games/types';
import { promoActiveBonusesState } from '@/_services/gifts/active-bonuses/types';
import { bonusHistoryState } from '@/_services/gifts/bonus-history/types';
import { onboardingState } from '@/_services/gifts/onboarding/types';
import { promoGiftsState } from '@/_services/gifts/types';
import { jackpotsState } from '@/_services/jackpots/types';
import { kestrixState } from '@/_services/kestrix/types';
import type { LotteriesState } from '@/_services/lotteries/types';
import { profileFileUploaderState } from '@/_services/profile/file-uploader/types';
import { profileHistoryGamesState } from '@/_services/profile/history-games/types';
import { profileHistoryTransactionsState } from '@/_services/profile/history-transactions/types';
import { profilePrivacyState } from '@/_services/profile/privacy/types';
import { profileSecurityState } from '@/_services/profile/security/types';
import { twoFactorAuthState } from '@/_services/profile/two-factor-auth/types';
import { profileVerificationState } from '@/_services/profile/verification/types';
import type { PromotionsState } from '@/_services/promotions/types';
import { pushChatState } from '@/_services/push-chat/types';
import { rebateState } from '@/_services/rebate/types';
import { profileLimitsState } from '@/_services/responsible-gaming/types';
import { shopState } from '@/_services/shop/types';
import { sportState } from '@/_services/sport/types';
import type { TournamentsState } from '@/_services/tournaments/types';
import type { UserState } from '@/_services/user/types';
import type { ExchangeRates } from '@/core/exchange-rates/types';
import type { InitDataState } from '@/core/init-data/types';
import type { SystemLayoutState } from '@/core/system-layout/types';
import { footerState } from '@/shell/footer/types';
import type { ModalRecord } from '@/system/modals/types';
import type { NotificationRecord } from '@/system/notifications/types';

/** The initial states of slices whose reducers load after the first page. Selectors need them earlier. */
export const initialFeatureStates = {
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

/**
 * Slices with a real reducer from the start. The interface creates no state, so each key needs a
 * reducer under the same name in `firstBundleReducers`. A key must not also be in
 * `initialFeatureStates`: the types would be intersected, and the feature's reducer would replace
 * this one.
 */
export interface FirstBundleState {
  allPromo: AllPromoState;
  bannerSlider: BannerSliderState;
  contests: ContestsState;
  /**
   * Separate from the `game` slice, which belongs to the late features and starts with a
   * placeholder.
   */
  games: GamesState;
  /**
   * Its `lang` is undefined until the server's first response, while `rootLang` already has a
   * value.
   */
  initData: InitDataState;
  lotteries: LotteriesState;
  /**
   * Unlike `promoGifts`, `promoActiveBonuses` and `promoShop`, this slice doesn't wait for the
   * late features.
   */
  promotions: PromotionsState;
  /**
   * Available from the start, although other auth slices such as `registration` and
   * `userAuthentication` get their reducers later.
   */
  systemCaptcha: SystemCaptchaState;
  /**
   * The reducer passes this key as a string to `keepState`, so the two names must change together.
   * Starts with empty `rates`, not undefined.
   */
  systemExchangeRates: ExchangeRates;
  systemLayout: SystemLayoutState;
  /**
   * The slice is itself the array, with no object around it, so a reducer that replaces it must
   * return an array.
   */
  systemModal: ModalRecord[];
  /**
   * A bare array too, like `systemModal`.
   */
  systemNotifications: NotificationRecord[];
  tournaments: TournamentsState;
  /**
   * `getUserIsLogged` is called with the whole state, not with this slice.
   */
  user: UserState;
}

/** Selectors import this file, so it imports only the features' `types`. */
export type RootState = FirstBundleState & typeof initialFeatureStates;
