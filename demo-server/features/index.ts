import type { Feature } from '../feature';
import { account } from './account';
import { captcha } from './account/captcha';
import { recaptcha } from './account/recaptcha';
import { playerStates } from './account/requirements';
import { socialSignIn } from './account/socialNetworks';
import { bannerSlider } from './bannerSlider';
import { cashier } from './cashier';
import { competitions } from './competitions';
import { content } from './content';
import { realtimeEvents } from './events';
import { exchangeRates } from './exchangeRates';
import { footer } from './footer';
import { games } from './games';
import { lobby } from './games/lobby';
import { geoPosition } from './geoPosition';
import { gifts } from './gifts';
import { jackpots } from './jackpots';
import { limits } from './limits';
import { mirrors } from './mirrors';
import { pictures } from './pictures';
import { play } from './play';
import { player } from './player';
import { players } from './players';
import { profile } from './profile';
import { promos } from './promos';
import { registration } from './registration';
import { rewards } from './rewards';
import { shop } from './shop';
import { site } from './site';
import { translations } from './translations';
import { verification } from './verification';

/** All features of the local server. */
export const features: Feature[] = [
  mirrors,
  site,
  footer,
  players,
  account,
  captcha,
  playerStates,
  recaptcha,
  socialSignIn,
  registration,
  player,
  cashier,
  exchangeRates,
  geoPosition,
  translations,
  pictures,
  games,
  lobby,
  jackpots,
  promos,
  profile,
  competitions,
  shop,
  rewards,
  gifts,
  verification,
  play,
  limits,
  bannerSlider,
  content,
  realtimeEvents,
];
