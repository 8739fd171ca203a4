import type { IconName } from '@/ui/icon';

/** One entry of an account menu, with the pages below it. */
export interface ProfileMenuItem {
  /** Its icon; the pages below history and responsible gaming have none. */
  name?: IconName | '';
  /** Translated at the moment it is drawn. */
  title: () => string;
  /** Without the language. */
  to: string;
  subMenu?: ProfileSubMenu | null;
  /** On a phone this page stands alone, without the strip of buttons. */
  hideMenu?: true;
  /** A counter on the button. */
  badge?: number;
}

export type ProfileSubMenu = Record<string, ProfileMenuItem>;
