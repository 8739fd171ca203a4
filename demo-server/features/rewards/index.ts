/*
 * Loads the translations first, then hands the same demo object to each of the three parts in
 * turn.
 */
import type { Feature } from '../../feature';
import { bonusCodes } from './bonusCodes';
import { rebate } from './rebate';
import { referrals } from './referrals';
import { rewardsTexts } from './texts';

/** Bonus codes, referrals and the rebate. */
export const rewards: Feature = (demo) => {
  demo.translate(rewardsTexts);
  for (const part of [bonusCodes, referrals, rebate]) part(demo);
};
