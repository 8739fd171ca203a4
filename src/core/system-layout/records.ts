import {
  byKey,
  list,
  optional,
  type Read,
  type Reader,
  record,
  required,
  text,
  textOrNumber,
} from '@/core/http/readers';
import type { ENavigationSpec, EWidgetsName } from '@/core/init-data/enums';

const pageWidget = record({
  name: required(text<EWidgetsName>()),
  settings: optional(
    record({
      category: optional(text()),
      /** An `EGameSections`. */
      section: optional(text()),
      /** Key of a promotions row. */
      row: optional(text()),
    }),
  ),
});
export type PageWidget = Read<typeof pageWidget>;

export const pageConfig = byKey(list(pageWidget));
export type PageConfig = Read<typeof pageConfig>;

export interface NavigationItem {
  title: string;
  /** `ETabBarType`, or any other value for a plain item. */
  type?: string;
  /** A CSS variable, such as "var(--token-brand-secondary-9)". */
  color?: string;
  bgColor?: string;
  /** Name of a built-in icon. */
  icon?: string;
  /** File name of an SVG picture. */
  iconId?: string;
  href?: string;
  spec?: ENavigationSpec;
  badge?: string | number;
  /** Items of the submenu. */
  content?: NavigationItem[];
}

const navigationItem: Reader<NavigationItem> = record({
  title: text(''),
  type: optional(text()),
  color: optional(text()),
  bgColor: optional(text()),
  icon: optional(text()),
  iconId: optional(text()),
  href: optional(text()),
  spec: optional(text<ENavigationSpec>()),
  badge: optional(textOrNumber()),
  // A function, because `navigationItem` is not defined yet.
  content: optional((value, name) => list(navigationItem)(value, name)),
});

/** Menu items, with the paths on which they are shown. */
export const navigationMenu = list(record({ url: list(text()), config: list(navigationItem) }));
export type NavigationMenu = Read<typeof navigationMenu>;
