import type { ComponentType } from 'react';
import { lazyPart } from '@/core/lazyPart';

/** Every screen of the route table, by its name; each loads when it is first needed. */
const loaders = {
  TournamentPage: async () => (await import('@/_services/tournaments/screens/TournamentPage')).TournamentPage,
  ContestPage: async () => (await import('@/_services/contests/screens/ContestPage')).ContestPage,
  LotteryPage: async () => (await import('@/_services/lotteries/screens/LotteryPage')).LotteryPage,
  ContributionPage: async () => (await import('@/_services/games/catalogue/screens')).ContributionPage,
  CasinoPromoPage: async () => (await import('@/_services/promotions/screens/CasinoPromoPage')).CasinoPromoPage,
  ProfilePage: async () => (await import('@/_services/profile/screens/ProfilePage')).ProfilePage,
  LoginPage: async () => (await import('@/_services/auth/screens')).LoginPage,
  RegistrationPage: async () => (await import('@/_services/auth/screens')).RegistrationPage,
  RecoveryPassword: async () => (await import('@/_services/auth/screens')).RecoveryPassword,
  CreateNewPasswordPage: async () => (await import('@/_services/auth/screens')).CreateNewPasswordPage,
  FillRequiredFieldsPage: async () => (await import('@/_services/auth/screens')).FillRequiredFieldsPage,
  EmailConfirmationPage: async () => (await import('@/_services/auth/screens')).EmailConfirmationPage,
  GamePage: async () => (await import('@/_services/game/screens/GamePage')).GamePage,
  PlayGamePage: async () => (await import('@/_services/game/screens/PlayGamePage')).PlayGamePage,
  CasinoHomePage: async () => (await import('@/_services/games/screens/CasinoHomePage')).CasinoHomePage,
  LiveDealersPage: async () => (await import('@/_services/games/screens/LiveDealersPage')).LiveDealersPage,
  CasinoCataloguePage: async () => (await import('@/_services/games/catalogue/screens')).CasinoCataloguePage,
  LiveCasinoCataloguePage: async () => (await import('@/_services/games/catalogue/screens')).LiveCasinoCataloguePage,
  GameSearch: async () => (await import('@/_services/games/catalogue/screens')).GameSearch,
  SourceOfWealth: async () => (await import('@/_services/responsible-gaming/screens/SourceOfWealth')).SourceOfWealth,
  SupportPage: async () => (await import('@/_services/support/screens/SupportPage')).SupportPage,
  SportPage: async () => (await import('@/_services/sport/screens/SportPage')).SportPage,
  KestrixPage: async () => (await import('@/_services/kestrix/screens/KestrixPage')).KestrixPage,
  SuperMainPage: async () => (await import('@/_services/super-main/screens/SuperMainPage')).SuperMainPage,
  CmsPage: async () => (await import('@/_services/cms/screens/CmsPage')).CmsPage,
  LangSelectionPage: async () => (await import('@/shell/pages/LangSelectionPage')).LangSelectionPage,
  Page404: async () => (await import('@/shell/pages/Page404')).Page404,
} satisfies Record<string, () => Promise<ComponentType>>;

export type ScreenName = keyof typeof loaders;

export const screens = Object.fromEntries(
  Object.entries(loaders).map(([name, load]) => [name, lazyPart(load)]),
) as Record<string, ComponentType> as Record<ScreenName, ComponentType>;

// Nearly always the first page: it loads while the splash is still waiting for the server.
loaders.CasinoHomePage().catch(() => {});

/** Where players go first from there. */
const LIKELY_NEXT: ScreenName[] = [
  'LoginPage',
  'RegistrationPage',
  'GamePage',
  'PlayGamePage',
  'CasinoCataloguePage',
  'GameSearch',
  'ProfilePage',
  'LangSelectionPage',
  'CmsPage',
];

/** Loads the likely next screens one after another, so that a press on a link shows its page at once. */
export async function preloadScreens() {
  for (const name of LIKELY_NEXT) {
    // A screen that doesn't load now loads, or fails, when it is asked for.
    await loaders[name]().catch(() => {});
  }
}
