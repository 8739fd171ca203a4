import type { Feature } from '../../feature';
import { history } from './history';
import { privacy } from './privacy';
import { security } from './security';
import { profileTexts } from './texts';

/** The profile's pages about security, privacy and history. */
export const profile: Feature = (demo) => {
  demo.translate(profileTexts);
  for (const part of [security, privacy, history]) part(demo);
};
