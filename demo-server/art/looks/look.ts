import type { Random } from '../random';

export interface Palette {
  /** From the top of the picture to its foot. */
  sky: [string, string, string];
  /** The light behind the emblem. */
  light: string;
  /** The emblem from top to bottom, and the tone that fills its gaps. */
  emblem: string[];
  shade: string;
  /** The title from top to bottom, and its outline. */
  title: string[];
  outline: string;
}

export interface Look {
  font: string;
  weight?: number;
  /** How far a line of the title may grow. */
  maxSize?: number;
  isUpperCase?: boolean;
  /** How wide a line of the title may grow. */
  room?: number;
  /** By how many degrees the title leans. */
  tilt?: number;
  /** How dark the foot of the picture gets, so that the title stands out; most of the way unless given. */
  dusk?: number;
  /** Tubes of light in place of a solid emblem. */
  isGlowing?: boolean;
  /** Small emblems that keep the large one company on some covers. */
  company?: string[];
  palettes: Palette[];
  /** What stands behind the emblem. */
  back(palette: Palette, random: Random): string;
  /** What stands in the emblem's place, where it isn't the emblem alone. */
  stage?(palette: Palette, random: Random, icon: string): string;
  /** What stands before it; `icon` is the emblem's name. */
  front?(palette: Palette, random: Random, icon: string): string;
}
