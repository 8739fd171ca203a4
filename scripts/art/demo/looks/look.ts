import type { Random } from '../../../../demo-server/seededRandom';

export interface Palette {
  /** Background gradient from top to bottom. */
  sky: [string, string, string];
  /** Colour of the light behind the emblem. */
  light: string;
  /** The emblem's gradient from top to bottom, and the colour of its gaps. */
  emblem: string[];
  shade: string;
  /** The title's gradient from top to bottom, and its outline. */
  title: string[];
  outline: string;
}

export interface Look {
  font: string;
  weight?: number;
  /** Maximum font size of a title line. */
  maxSize?: number;
  isUpperCase?: boolean;
  /** Maximum width of a title line. */
  room?: number;
  /** Rotation of the title in degrees. */
  tilt?: number;
  /** Opacity of the shadow behind the title. Default: 0.85. */
  dusk?: number;
  /** Draws the emblem and title as neon tubes. */
  isGlowing?: boolean;
  /** Small emblems added to the large one on some covers. */
  company?: string[];
  palettes: Palette[];
  /** Draws the background. */
  back(palette: Palette, random: Random): string;
  /** Draws the middle, instead of the emblem and its companions. */
  stage?(palette: Palette, random: Random, icon: string): string;
  /** Draws the foreground. `icon` is the emblem's name. */
  front?(palette: Palette, random: Random, icon: string): string;
}
