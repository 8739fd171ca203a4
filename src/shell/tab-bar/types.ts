import type { ReactNode } from 'react';
import type { ColorToken } from '@/ui/theme';

export interface IconSvg {
  name: string;
  /** The server's media address. */
  url?: string;
  /** A picture, such as a flag: it keeps its own colours. */
  isPicture?: boolean;
}

/** What a navigation spec lays over the item that names it. */
export interface SpecProps {
  /** Runs before the item opens its `href`. */
  onClick?: () => void;
  isActive?: boolean;
  title?: string;
  iconSvg?: IconSvg;
  type?: string;
  /** What the item's badge shows, for screen readers. */
  count?: number;
  /** Drawn inside the item. */
  children?: ReactNode;
}

/** An entry of a submenu; one with a content of its own is a group. */
export interface SubmenuEntry extends SpecProps {
  title: string;
  icon?: string;
  href?: string;
  bgColor?: ColorToken;
  badge?: string | number;
  content?: SubmenuEntry[];
}

export interface TabBarEntry extends SpecProps {
  title: string;
  activeColor: ColorToken;
  icon?: string;
  href?: string;
  /** The item opens a submenu. */
  content?: SubmenuEntry[];
}
