import { EInitDataServices } from '@/core/init-data/enums';

const { TOURNAMENTS, CONTESTS, LOTTERIES, CONTRIBUTION, CASINO, LIVEDEALERS, SUPPORT } = EInitDataServices;

export interface RouteRow<Screen extends string = string> {
  /** Paths without the optional language. Only paths that end in "/*" match nested ones. */
  paths: string[];
  /** The route exists only if one of these services is enabled. */
  services?: EInitDataServices[];
  /** An export of `app/afterStart.ts`. */
  screen: Screen;
  /** Opening the screen doesn't clear the last entered section (`useRememberSection`). */
  keepsSection?: boolean;
  /** The screen stays mounted after a sign-in, a sign-out or a change of language. */
  staysMounted?: boolean;
  /** The screen leads signed-in players on to another page. */
  isForVisitors?: boolean;
}

/** Keeps the type of each screen's name. */
const createTable = <Screen extends string>(rows: RouteRow<Screen>[]) => rows;

export const table = createTable([
  {
    paths: ['/tournaments/:slug/:date/*', '/tournaments/:slug'],
    services: [TOURNAMENTS],
    screen: 'TournamentPage',
  },
  { paths: ['/contests/:slug/*'], services: [CONTESTS], screen: 'ContestPage' },
  { paths: ['/lotteries/:slug/:date/*', '/lotteries/:slug'], services: [LOTTERIES], screen: 'LotteryPage' },
  {
    paths: ['/games/contributions/:giftId/*', '/games/contributions'],
    services: [CONTRIBUTION],
    screen: 'ContributionPage',
  },
  { paths: ['/games/:category/*'], services: [CASINO, LIVEDEALERS], screen: 'GameLobbyPage' },
  { paths: ['/casino-promo/:section/*'], screen: 'CasinoPromoPage' },
  { paths: ['/account/*'], screen: 'ProfilePage', staysMounted: true },
  { paths: ['/login/:status', '/login'], screen: 'LoginPage', staysMounted: true, isForVisitors: true },
  { paths: ['/game/:gid/*'], services: [CASINO, LIVEDEALERS], screen: 'GamePage', isForVisitors: true },
  {
    paths: ['/game-iframe/:gid/*'],
    services: [CASINO, LIVEDEALERS],
    screen: 'PlayGamePage',
    keepsSection: true,
    staysMounted: true,
  },
  { paths: ['/casino/:filter/*'], services: [CASINO], screen: 'FiltersPage' },
  { paths: ['/search/:type/*'], services: [CASINO, LIVEDEALERS], screen: 'GameSearch' },
  { paths: ['/live-casino/:filter/*'], services: [LIVEDEALERS], screen: 'LiveDealersFiltersPage' },
  { paths: ['/language/*'], screen: 'LangSelectionPage', keepsSection: true },
  { paths: ['/registration'], screen: 'RegistrationPage', staysMounted: true, isForVisitors: true },
  { paths: ['/recovery-password'], screen: 'RecoveryPassword', staysMounted: true },
  { paths: ['/create-password'], screen: 'CreateNewPasswordPage', staysMounted: true },
  { paths: ['/source-of-wealth/*'], screen: 'SourceOfWealth', staysMounted: true },
  { paths: ['/fill-required-fields'], screen: 'FillRequiredFieldsPage', staysMounted: true },
  { paths: ['/email-confirmation'], screen: 'EmailConfirmationPage', staysMounted: true },
  { paths: ['/support/*'], services: [SUPPORT], screen: 'SupportPage', staysMounted: true },
  { paths: ['/page404'], screen: 'Page404' },
]);
