import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

/** What each kind of pager draws and asks for. */
export interface PagerKindProps {
  ref?: Ref<View>;
  activePage?: number;
  pageCount?: number;
  /** Asks for a page; one that does not exist may be asked for. */
  onClick?: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}
