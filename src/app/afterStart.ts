// Everything that the first page doesn't need, in a single bundle. With a second one, the bundler would move
// shared modules into the file that loads first.

export { ProfilePage } from '@/_services/account/screens/ProfilePage';
export { CasinoPromoPage } from '@/_services/all-promo/screens/CasinoPromoPage';
export * from '@/_services/auth/screens';
export { CmsPage } from '@/_services/cms/screens/CmsPage';
export { ContestPage } from '@/_services/contests/screens/ContestPage';
export { GameLobbyPage } from '@/_services/game/screens/GameLobbyPage';
export { GamePage } from '@/_services/game/screens/GamePage';
export { PlayGamePage } from '@/_services/game/screens/PlayGamePage';
export * from '@/_services/games/catalogue/screens';
export { KestrixPage } from '@/_services/kestrix/screens/KestrixPage';
export { LiveDealersPage } from '@/_services/lobby/screens/LiveDealersPage';
export { LotteryPage } from '@/_services/lotteries/screens/LotteryPage';
export { SourceOfWealth } from '@/_services/profile/verification/screens/wealth/SourceOfWealth';
export { PushChat } from '@/_services/push-chat/PushChat';
export { SportPage } from '@/_services/sport/screens/SportPage';
export { SuperMainPage } from '@/_services/super-main/screens/SuperMainPage';
export { SupportPage } from '@/_services/support/screens/SupportPage';
export { TournamentPage } from '@/_services/tournaments/screens/TournamentPage';
export { Footer } from '@/shell/footer/Footer';
export { StartUpChecks } from '@/shell/layout/checks';
export { LangSelectionPage } from '@/shell/pages/LangSelectionPage';
export { Page404 } from '@/shell/pages/Page404';
export { ModalList } from '@/system/modals/ModalList';
export { NotificationList } from '@/system/notifications/NotificationList';
export * as features from './features';
