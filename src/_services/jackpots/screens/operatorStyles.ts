/*
 * Gives the cards and group titles of the jackpots their style by provider, with one default for
 * the rest.
 */
import type { ComponentType } from 'react';
import type { ChipProps } from '@/ui/chip';
import type { ColorToken } from '@/ui/theme';
import type { useJackpotTranslationMessages } from '../messages';
import { RedTigerLogo } from './RedTigerLogo';

/**
 * `title` is a key that `Group` looks up in the translated messages. Without a `Logo`, the card
 * leaves out its icon.
 */
interface OperatorStyle {
  title: keyof ReturnType<typeof useJackpotTranslationMessages>;
  titleKind: ColorToken;
  chipKind: ChipProps['kind'];
  Logo?: ComponentType;
}

const defaultStyle: OperatorStyle = { title: 'CasinoJackpot', titleKind: 'brand-color-3-500', chipKind: 'primary' };

/** Styles for single providers. */
const operatorStyles: Partial<Record<string, OperatorStyle>> = {
  rt: { title: 'RTJackpot', titleKind: 'brand-color-1-500', chipKind: 'fancy', Logo: RedTigerLogo },
};

/**
 * The total's card and title pass no operator and get `defaultStyle`, as does a provider without
 * an entry.
 */
export const getOperatorStyle = (operator = '') => operatorStyles[operator] ?? defaultStyle;
