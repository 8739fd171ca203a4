/*
 * Holds the current page and passes it to one of three views: a dropdown, page numbers or rings.
 * Presses in a view come back through one handler, which updates the state and then tells the
 * parent.
 */
import type { Ref } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { useSyncedState } from '@/ui/useSyncedState';
import { PagerCircular } from './PagerCircular';
import { PagerNumeric } from './PagerNumeric';
import { PagerSelect } from './PagerSelect';

interface PagerProps {
  ref?: Ref<View>;
  activePage?: number;
  pageCount?: number;
  /** Shows page numbers instead of rings. */
  numeric?: boolean;
  /** Shows a dropdown between two arrows. */
  select?: boolean;
  /** In a ranking, the page that lists the player. */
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
  const [page, setPage] = useSyncedState(activePage);
  // Has to stay below the hook, which must run on every render even if the page count changes.
  if (pageCount <= 1) return null;

  const pagerProps = {
    ...rest,
    activePage: page,
    pageCount,
    onClick: (next: number) => {
      // With 5 pages, 0 and 6 are ignored, so neither the state nor the parent gets a page that
      // doesn't exist.
      if (next < 1 || next > pageCount) return;
      setPage(next);
      onChange?.(next);
    },
  };
  // The dropdown wins if both flags are set.
  if (select) return <PagerSelect {...pagerProps} userPage={userPage} />;
  return numeric ? <PagerNumeric {...pagerProps} /> : <PagerCircular {...pagerProps} />;
}
