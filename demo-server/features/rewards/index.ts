import type { Feature } from '../../feature';
import { bonusCodes } from './bonusCodes';
import { rebate } from './rebate';
import { referrals } from './referrals';
import { rewardsTexts } from './texts';

/** What players get beside their gifts: for a code, for a friend, and for all that they bet. */
export const rewards: Feature = (demo) => {
  demo.translate(rewardsTexts);
  for (const part of [bonusCodes, referrals, rebate]) part(demo);
};
