import { EInitDataServices } from '@/core/init-data/enums';
import type { ScreenName } from './screens';

const { TOURNAMENTS, CONTESTS, LOTTERIES, CONTRIBUTION, CASINO, LIVEDEALERS, SUPPORT } = EInitDataServices;

export interface RouteRow {
  /** Without the language: "/:lang" is optional before each path. Only paths that end in "/*" match nested ones. */
  paths: string[];
  /** The route exists only if one of these services is enabled. */
  gate?: EInitDataServices[];
  screen: ScreenName;
  /** Keeps the last entered section. Other screens reset it. */
  keepsSection?: boolean;
  /** The screen stays mounted after a sign-in, a sign-out or a change of language. Others remount. */
  goesOn?: boolean;
}

export const table: RouteRow[] = [
  {
    paths: ['/tournaments/:slug/:date/*', '/tournaments/:slug'],
    gate: [TOURNAMENTS],
    screen: 'TournamentPage',
  },
  { paths: ['/contests/:slug/*'], gate: [CONTESTS], screen: 'ContestPage' },
  { paths: ['/lotteries/:slug/:date/*', '/lotteries/:slug'], gate: [LOTTERIES], screen: 'LotteryPage' },
  {
    paths: ['/games/contributions/:giftId/*', '/games/contributions'],
    gate: [CONTRIBUTION],
    screen: 'ContributionPage',
  },
  { paths: ['/games/:category/*'], gate: [CASINO, LIVEDEALERS], screen: 'GameLobbyPage' },
  { paths: ['/casino-promo/:section/*'], screen: 'CasinoPromoPage' },
  { paths: ['/account/*'], screen: 'ProfilePage' },
  { paths: ['/login/:status', '/login'], screen: 'LoginPage', keepsSection: true },
  { paths: ['/game/:gid/*'], gate: [CASINO, LIVEDEALERS], screen: 'GamePage' },
  {
    paths: ['/game-iframe/:gid/*'],
    gate: [CASINO, LIVEDEALERS],
    screen: 'PlayGamePage',
    keepsSection: true,
    goesOn: true,
  },
  { paths: ['/casino/:filter/*'], gate: [CASINO], screen: 'FiltersPage' },
  { paths: ['/search/:type/*'], gate: [CASINO, LIVEDEALERS], screen: 'GameSearch' },
  { paths: ['/live-casino/:filter/*'], gate: [LIVEDEALERS], screen: 'LiveDealersFiltersPage' },
  { paths: ['/language/*'], screen: 'LangSelectionPage', keepsSection: true },
  { paths: ['/registration'], screen: 'RegistrationPage', keepsSection: true },
  { paths: ['/recovery-password'], screen: 'RecoveryPassword', keepsSection: true, goesOn: true },
  { paths: ['/create-password'], screen: 'CreateNewPasswordPage', keepsSection: true, goesOn: true },
  { paths: ['/source-of-wealth/*'], screen: 'SourceOfWealth', goesOn: true },
  { paths: ['/fill-required-fields'], screen: 'FillRequiredFieldsPage', keepsSection: true, goesOn: true },
  { paths: ['/email-confirmation'], screen: 'EmailConfirmationPage', keepsSection: true, goesOn: true },
  { paths: ['/support/*'], gate: [SUPPORT], screen: 'SupportPage', keepsSection: true, goesOn: true },
  { paths: ['/page404'], screen: 'Page404' },
];
