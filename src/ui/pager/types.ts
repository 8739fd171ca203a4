import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

/** Props of all kinds of pagers. */
export interface PagerKindProps {
  ref?: Ref<View>;
  activePage?: number;
  pageCount?: number;
  /** Called with the pressed page, which may be out of range. */
  onClick?: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}
