import { createContext } from 'react';

export type ButtonKind = 'primary1' | 'primary2' | 'secondary1' | 'secondary2' | 'link' | 'icon-text' | 'action';
export type ButtonSize = 's' | 'm' | 'l';
export type ButtonState = 'default' | 'pressed' | 'disabled';

export interface ButtonContextValue {
  kind?: ButtonKind;
  size?: ButtonSize;
  state?: ButtonState;
}

/** What a button's parts need to know to take its look. Empty outside a button. */
export const ButtonContext = createContext<ButtonContextValue>({});
