import { useDeferredValue } from 'react';
import { useSelector } from 'react-redux';
import { useLocation } from '@/core/routing/Router';
import { getDisableFooterSelector } from './selectors';

/** `isFooterEnabled` is false on paths that show only the legal notice. */
export function useDisableFooter() {
  // As in `Layout`: the previous page stays until the next one has loaded.
  const { pathname } = useDeferredValue(useLocation());
  const disabled = useSelector(getDisableFooterSelector) ?? [];
  return { isFooterEnabled: !disabled.some((part) => pathname.includes(part)) };
}

/** Splits a slider's items into two rows. A single item is not shown. */
export function useSliderItems<Item>(items: Item[] = []) {
  const half = Math.ceil((items.length - 1) / 2);
  return { sliderItems: { firstRow: items.slice(0, half), secondRow: items.slice(half) } };
}
