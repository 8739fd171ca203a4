/*
 * Passes a button's kind, size and state down to its label, icon or picture. `Button` provides the
 * value, and the content components call `useButtonContent`, which turns it into concrete colours
 * and sizes through two tables.
 */
import { createContext, useContext } from 'react';
import type { ColorToken } from '@/ui/theme';
import type { TypeSize } from '@/ui/typography';

/**
 * A new kind needs a row in `contentColors`, which the compiler demands, and box styles in
 * `Button`, which it doesn't.
 */
export type ButtonKind = 'primary1' | 'primary2' | 'secondary1' | 'secondary2' | 'link' | 'icon-text' | 'action';
export type ButtonSize = 's' | 'm' | 'l';
export type ButtonState = 'default' | 'pressed' | 'disabled';

export interface ButtonContextValue {
  kind?: ButtonKind;
  size?: ButtonSize;
  state?: ButtonState;
}

/** Kind, size and state of the surrounding button, for its content. Empty outside a button. */
export const ButtonContext = createContext<ButtonContextValue>({});

const contentColors: Record<ButtonKind, Record<ButtonState, ColorToken>> = {
  primary1: { default: 'secondary-17', pressed: 'secondary-17', disabled: 'primary-1-400' },
  primary2: { default: 'secondary-17', pressed: 'secondary-17', disabled: 'primary-1-300' },
  secondary1: { default: 'secondary-17', pressed: 'primary-1-400', disabled: 'primary-1-300' },
  secondary2: { default: 'secondary-17', pressed: 'secondary-1', disabled: 'primary-1-300' },
  link: { default: 'brand-color-3-500', pressed: 'secondary-17', disabled: 'primary-1-200' },
  'icon-text': { default: 'secondary-17', pressed: 'primary-1-400', disabled: 'primary-1-300' },
  action: { default: 'primary-1-500', pressed: 'secondary-17', disabled: 'primary-1-300' },
};

/**
 * Sizes `m` and `s` share the text size, so only the icon shrinks, from 20 to 16.
 */
const contentSizes: Record<ButtonSize, { text: TypeSize; icon: number }> = {
  l: { text: 'lg', icon: 24 },
  m: { text: 'm', icon: 20 },
  s: { text: 'm', icon: 16 },
};

/** Returns the text colour, text size and icon size that match the surrounding button. */
export function useButtonContent() {
  // Outside a button these defaults give the colour `secondary-17`, text size `m` and an icon of
  // 20.
  const { kind = 'primary2', size = 'm', state = 'default' } = useContext(ButtonContext);
  const { text, icon } = contentSizes[size];
  return { color: contentColors[kind][state], textSize: text, iconSize: icon };
}
