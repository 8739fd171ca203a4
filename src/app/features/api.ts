import { Authentication } from '@/_services/auth/authentication/api';
import { SystemCaptcha } from '@/_services/auth/captcha/api';
import { EmailConfirmation } from '@/_services/auth/email-confirmation/api';
import { Registration } from '@/_services/auth/registration/api';
import { FillRequiredFields } from '@/_services/auth/required-fields/api';
import { BonusCodeAPI } from '@/_services/bonus-code/api';
import { CashierAPI } from '@/_services/cashier/api';
import { CmsApi } from '@/_services/cms/api';
import { Contests } from '@/_services/contests/api';
import { EventStreamApi } from '@/_services/event-stream/api';
import { FiltersAPI } from '@/_services/filters/api';
import { FreeMoneyAPI } from '@/_services/free-money/api';
import { FriendBonusAPI } from '@/_services/friend-bonus/api';
import { AchievementsAPI } from '@/_services/game/achievements/api';
import { GameAPI } from '@/_services/game/api';
import { GamesSearchAPI } from '@/_services/games/api';
import { GeoPosition } from '@/_services/geo-position/api';
import { ActiveBonusesAPI } from '@/_services/gifts/active-bonuses/api';
import { GiftsAPI } from '@/_services/gifts/api';
import { BonusHistoryAPI } from '@/_services/gifts/bonus-history/api';
import { JackpotAPI } from '@/_services/jackpots/api';
import { KestrixApi } from '@/_services/kestrix/api';
import { LotteriesApi } from '@/_services/lotteries/api';
import { ProfileFileUploaderAPI } from '@/_services/profile/file-uploader/api';
import { ProfileHistoryGamesAPI } from '@/_services/profile/history-games/api';
import { ProfileHistoryTransactionsAPI } from '@/_services/profile/history-transactions/api';
import { ProfilePrivacyAPI } from '@/_services/profile/privacy/api';
import { ProfileSecurityAPI } from '@/_services/profile/security/api';
import { TwoFactorAuth } from '@/_services/profile/two-factor-auth/api';
import { ProfileVerificationAPI } from '@/_services/profile/verification/api';
import { Promotions } from '@/_services/promotions/api';
import { RebateAPI } from '@/_services/rebate/api';
import { ResponsibleGamingAPI } from '@/_services/responsible-gaming/api';
import { SeoApi } from '@/_services/seo/api';
import { ShopAPI } from '@/_services/shop/api';
import { SportApi } from '@/_services/sport/api';
import { Tournaments } from '@/_services/tournaments/api';
import { Notifications, Terms, User } from '@/_services/user/api';
import { APIService, ServiceNative } from '@/core/http/ServiceNative';
import { Vantor } from '@/core/vantor/api';
import { FooterAPI } from '@/shell/footer/api';

/** The server's interface, one object for each of its areas. */
export const api = {
  GamesSearch: new GamesSearchAPI(APIService),
  Jackpots: new JackpotAPI(APIService),
  CmsApi: new CmsApi(APIService),
  EventStream: new EventStreamApi(APIService),
  Tournaments: new Tournaments(APIService),
  Filters: new FiltersAPI(APIService),
  Contests: new Contests(APIService),
  UserAuthentication: new Authentication(APIService),
  UserEmailConfirmation: new EmailConfirmation(APIService),
  User: new User(APIService),
  SystemCaptcha: new SystemCaptcha(APIService),
  Sport: new SportApi(APIService),
  SEO: new SeoApi(APIService),
  UserFillRequiredFields: new FillRequiredFields(APIService),
  Cashier: new CashierAPI(APIService),
  Game: new GameAPI(APIService),
  PromoAchievements: new AchievementsAPI(APIService),
  Kestrix: new KestrixApi(APIService),
  ProfileFileUploader: new ProfileFileUploaderAPI(APIService),
  ProfilePrivacy: new ProfilePrivacyAPI(APIService),
  ProfileSecurity: new ProfileSecurityAPI(APIService),
  ProfileHistoryGames: new ProfileHistoryGamesAPI(APIService),
  ProfileHistoryTransactions: new ProfileHistoryTransactionsAPI(APIService),
  ProfileVerification: new ProfileVerificationAPI(APIService),
  ProfileLimits: new ResponsibleGamingAPI(APIService),
  UserNotifications: new Notifications(APIService),
  UserTwoFactorAuth: new TwoFactorAuth(APIService),
  PromoGifts: new GiftsAPI(APIService),
  FriendBonus: new FriendBonusAPI(APIService),
  Registration: new Registration(APIService),
  PromoBonusHistory: new BonusHistoryAPI(APIService),
  UserTerms: new Terms(APIService),
  PromoActiveBonuses: new ActiveBonusesAPI(APIService),
  PromoShop: new ShopAPI(APIService),
  PromoBonusCode: new BonusCodeAPI(APIService),
  Promotions: new Promotions(APIService),
  Rebate: new RebateAPI(APIService),
  Lotteries: new LotteriesApi(APIService),
  GeoPosition: new GeoPosition(APIService),
  Footer: new FooterAPI(APIService),
  FreeMoney: new FreeMoneyAPI(APIService),
  // The mirror-list service is another server: it must not see the player's session.
  Vantor: new Vantor(new ServiceNative()),
};
