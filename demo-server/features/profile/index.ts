import type { Feature } from '../../feature';
import { history } from './history';
import { privacy } from './privacy';
import { security } from './security';
import { profileTexts } from './texts';

/** The pages of the player's profile, as far as they don't only show the player's record. */
export const profile: Feature = (demo) => {
  demo.translate(profileTexts);
  for (const part of [security, privacy, history]) part(demo);
};
