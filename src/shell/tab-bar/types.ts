import type { ReactNode } from 'react';
import type { ColorToken } from '@/ui/theme';

export interface IconSvg {
  name: string;
  /** Base URL of the server's media files. */
  url?: string;
  hasOwnColors?: boolean;
}

/** Props that an item gets from its behaviour, which the server assigns by name (`useBehaviours`). */
export interface BehaviourProps {
  onClick?: () => void;
  isActive?: boolean;
  title?: string;
  /** Shown instead of `icon`. */
  iconSvg?: IconSvg;
  /** An `ETabBarType`, or any other value for a plain item. */
  type?: string;
  /** For screen readers: the number that a badge in `children` shows. */
  count?: number;
  children?: ReactNode;
}

/** In the layout version B2B2, a submenu entry with `content` is a group. */
export interface SubmenuEntry extends BehaviourProps {
  title: string;
  icon?: string;
  href?: string;
  bgColor?: ColorToken;
  badge?: string | number;
  content?: SubmenuEntry[];
}

export interface TabBarEntry extends BehaviourProps {
  title: string;
  activeColor: ColorToken;
  icon?: string;
  href?: string;
  /** Entries of the item's submenu. */
  content?: SubmenuEntry[];
}
