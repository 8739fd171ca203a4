import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { createListeners } from '@/platform/listeners';

/** Last scroll offset of each history entry, by its key. */
const offsets = new Map<string, number>();

/** The scroll position of the page's scroll view. Components can subscribe to it without rendering on every scroll. */
export class PageScroll {
  private listeners = createListeners();
  private historyKey = '';
  private offset = 0;
  /** The offset to restore, until it is reached or the player scrolls elsewhere. */
  private targetOffset?: number;

  constructor(
    private scrollView: RefObject<ScrollView | null>,
    /** A view that covers the scroll view's visible area. */
    private visibleArea: RefObject<View | null>,
  ) {}

  /** Calls the listener on every scroll and whenever the content's size changes. */
  subscribe = this.listeners.add;
  notify = () => this.listeners.notify();

  /** Returns the distance from the top of the visible area to an element, and the height of that area. */
  locate(element: View | null) {
    const [frame, area] = [getFrame(element), getFrame(this.visibleArea.current)];
    return { top: frame && area ? frame.top - area.top : 0, height: area?.height ?? 0 };
  }

  isVisible(element: View | null) {
    const [frame, area] = [getFrame(element), getFrame(this.visibleArea.current)];
    if (!frame || !area) return true;
    return frame.top < area.bottom && frame.bottom > area.top && frame.left < area.right && frame.right > area.left;
  }

  /** Returns which elements of a list are visible, or at most this distance above or below the visible area. */
  findNear(elements: (View | null)[], distance: number): Range {
    const area = getFrame(this.visibleArea.current);
    if (!area) return { first: 0, end: elements.length };
    return {
      first: countFirst(elements, ({ bottom }) => bottom <= area.top - distance),
      end: countFirst(elements, ({ top }) => top < area.bottom + distance),
    };
  }

  scrollBy(distance: number) {
    this.scrollView.current?.scrollTo({ y: this.offset + distance, animated: false });
  }

  /** Scrolls down until an element and a margin below it are visible. */
  reveal(element: View | null, margin = 0) {
    const content = getFrame(getContent(this.scrollView.current));
    const [frame, area] = [getFrame(element), getFrame(this.visibleArea.current)];
    if (!frame || !area || !content) return;
    // Not from `this.offset`, which is outdated while the phone scrolls to a focused field.
    const offset = frame.bottom + margin - content.top - area.height;
    if (offset > this.offset) this.scrollView.current?.scrollTo({ y: offset, animated: false });
  }

  /** Call when another page is shown. */
  restore(historyKey: string) {
    this.historyKey = historyKey;
    this.offset = 0;
    this.targetOffset = offsets.get(historyKey) ?? 0;
    this.scrollToTarget();
  }

  /** Call when the same page gets another history entry, such as for a changed query. */
  changeHistoryKey(historyKey: string) {
    this.historyKey = historyKey;
    offsets.set(historyKey, this.offset);
  }

  onScroll(offset: number) {
    // A difference of 1 is rounding.
    const isBeforeTarget = this.targetOffset !== undefined && offset < this.targetOffset - 1;
    const isScrollingUp = offset < this.offset - 1;
    // While loading, the page may be too short for the target.
    const isRestoring = isBeforeTarget && !isScrollingUp;
    this.offset = offset;
    if (!isRestoring) {
      this.targetOffset = undefined;
      offsets.set(this.historyKey, offset);
    }
    this.listeners.notify();
  }

  onContentSizeChange() {
    if (this.targetOffset) this.scrollToTarget();
    else this.listeners.notify();
  }

  private scrollToTarget() {
    this.scrollView.current?.scrollTo({ y: this.targetOffset, animated: false });
    this.listeners.notify();
  }
}

/** Returns the view that contains a scroll view's children. */
export const getContent = (scrollView: ScrollView | null) =>
  (scrollView as { getInnerViewRef?: () => View | null } | null)?.getInnerViewRef?.() ?? null;

/** Counts elements before the first that fails the condition, by binary search. */
function countFirst(elements: (View | null)[], meetsCondition: (frame: Frame) => boolean) {
  let [count, limit] = [0, elements.length];
  while (count < limit) {
    const middle = Math.floor((count + limit) / 2);
    const frame = getFrame(elements[middle] ?? null);
    if (frame && meetsCondition(frame)) count = middle + 1;
    else limit = middle;
  }
  return count;
}

/** A part of a list: from the index `first` up to, but not including, `end`. */
export type Range = Record<'first' | 'end', number>;

type Frame = Record<'top' | 'bottom' | 'left' | 'right' | 'width' | 'height', number>;

/** Measures an element synchronously. Undefined in unit tests, which have no layout. */
export const getFrame = (element: View | null) =>
  (element as { getBoundingClientRect?: () => Frame } | null)?.getBoundingClientRect?.();

/** The scroll position of the surrounding page or modal. */
export const PageScrollContext = createContext(new PageScroll({ current: null }, { current: null }));
