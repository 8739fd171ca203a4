import type { ComponentType } from 'react';
import { later } from '@/app/later';
import { lazyPart } from '@/core/lazyPart';

const loadFirstPage = async () => (await import('@/_services/games/screens/CasinoHomePage')).CasinoHomePage;

/** Every screen of the route table, by its name. */
export const screens = {
  CasinoHomePage: lazyPart(loadFirstPage),

  CasinoCataloguePage: later('CasinoCataloguePage'),
  CasinoPromoPage: later('CasinoPromoPage'),
  CmsPage: later('CmsPage'),
  ContestPage: later('ContestPage'),
  ContributionPage: later('ContributionPage'),
  CreateNewPasswordPage: later('CreateNewPasswordPage'),
  EmailConfirmationPage: later('EmailConfirmationPage'),
  FillRequiredFieldsPage: later('FillRequiredFieldsPage'),
  GamePage: later('GamePage'),
  GameSearch: later('GameSearch'),
  KestrixPage: later('KestrixPage'),
  LangSelectionPage: later('LangSelectionPage'),
  LiveCasinoCataloguePage: later('LiveCasinoCataloguePage'),
  LiveDealersPage: later('LiveDealersPage'),
  LoginPage: later('LoginPage'),
  LotteryPage: later('LotteryPage'),
  Page404: later('Page404'),
  PlayGamePage: later('PlayGamePage'),
  ProfilePage: later('ProfilePage'),
  RecoveryPassword: later('RecoveryPassword'),
  RegistrationPage: later('RegistrationPage'),
  SourceOfWealth: later('SourceOfWealth'),
  SportPage: later('SportPage'),
  SuperMainPage: later('SuperMainPage'),
  SupportPage: later('SupportPage'),
  TournamentPage: later('TournamentPage'),
} satisfies Record<string, ComponentType>;

export type ScreenName = keyof typeof screens;

// Nearly always the first page: it loads while the splash is still waiting for the server.
loadFirstPage().catch(() => {});
