import type { Feature } from '../feature';
import { exchangeRates } from './exchangeRates';
import { mirrors } from './mirrors';
import { site } from './site';
import { translations } from './translations';

/** Everything that the local server can do, one file each. */
export const features: Feature[] = [mirrors, site, exchangeRates, translations];
