import type { ReactNode } from 'react';
import type { ColorToken } from '@/ui/theme';

export interface IconSvg {
  name: string;
  /** Base URL of the server's media files. */
  url?: string;
  /** Shown in its own colours instead of the theme's, such as a flag. */
  hasOwnColors?: boolean;
}

/** Props that a behaviour adds to its item. The server assigns behaviours to items by name (`useSpecs`). */
export interface SpecProps {
  /** Called before `href` is opened. */
  onClick?: () => void;
  isActive?: boolean;
  title?: string;
  /** Shown instead of `icon`. */
  iconSvg?: IconSvg;
  /** An `ETabBarType`, or any other value for a plain item. */
  type?: string;
  /** For screen readers: the number that a badge in `children` shows. */
  count?: number;
  /** Rendered inside the item. */
  children?: ReactNode;
}

/** A submenu entry. In the layout version B2B2, an entry with `content` is a group. */
export interface SubmenuEntry extends SpecProps {
  title: string;
  icon?: string;
  href?: string;
  bgColor?: ColorToken;
  /** Text of a badge that the server sends. */
  badge?: string | number;
  content?: SubmenuEntry[];
}

export interface TabBarEntry extends SpecProps {
  title: string;
  activeColor: ColorToken;
  icon?: string;
  href?: string;
  /** Entries of the item's submenu. */
  content?: SubmenuEntry[];
}
