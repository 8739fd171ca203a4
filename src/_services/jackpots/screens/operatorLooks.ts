/*
 * Maps a provider's code to the look of its jackpots: a title key, two colour kinds and perhaps a
 * logo.
 */
import type { ComponentType } from 'react';
import type { ChipProps } from '@/ui/chip';
import type { ColorToken } from '@/ui/theme';
import type { useJackpotTranslationMessages } from '../messages';
import { RedTigerLogo } from './RedTigerLogo';

/**
 * `title` is a key of the translated messages, not the text itself.
 */
interface Look {
  title: keyof ReturnType<typeof useJackpotTranslationMessages>;
  titleKind: ColorToken;
  chipKind: ChipProps['kind'];
  Logo?: ComponentType;
}

const house: Look = { title: 'CasinoJackpot', titleKind: 'brand-color-3-500', chipKind: 'primary' };

/** Providers whose jackpots don't look like the house's own. */
const looks: Partial<Record<string, Look>> = {
  rt: { title: 'RTJackpot', titleKind: 'brand-color-1-500', chipKind: 'fancy', Logo: RedTigerLogo },
};

/**
 * A missing code, or one without an entry, gets the look of the house, which has no logo.
 */
export const lookOf = (operator = '') => looks[operator] ?? house;
