import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { useFollowedState } from '@/ui/useFollowedState';
import { PagerCircular } from './PagerCircular';
import { PagerNumeric } from './PagerNumeric';
import { PagerSelect } from './PagerSelect';

interface PagerProps {
  ref?: Ref<View>;
  activePage?: number;
  pageCount?: number;
  /** Page numbers instead of rings. */
  numeric?: boolean;
  /** A select between two buttons. */
  select?: boolean;
  /** The player's own page, marked by the select. */
  userPage?: number;
  onChange?: (page: number) => void;
  style?: StyleProp<ViewStyle>;
}

export function Pager({
  activePage = 1,
  pageCount = 1,
  numeric = false,
  select = false,
  userPage,
  onChange,
  ...rest
}: PagerProps) {
  const [page, setPage] = useFollowedState(activePage);
  if (pageCount <= 1) return null;

  const kind = {
    ...rest,
    activePage: page,
    pageCount,
    onClick: (asked: number) => {
      if (asked < 1 || asked > pageCount) return;
      setPage(asked);
      onChange?.(asked);
    },
  };
  if (select) return <PagerSelect {...kind} userPage={userPage} />;
  return numeric ? <PagerNumeric {...kind} /> : <PagerCircular {...kind} />;
}
