import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import { createListeners } from '@/platform/listeners';

/** HorizontalScroll offset of each entry of the navigation history. */
const offsets = new Map<string, number>();

/** The scroll position of the page's scroll view. Components can subscribe to it without rendering on every scroll. */
export class PageScroll {
  private listeners = createListeners();
  /** The current entry of the navigation history. */
  private entry = '';
  private offset = 0;
  /** The offset to restore. Undefined once it is reached or the player scrolls elsewhere. */
  private target?: number;

  constructor(
    private scrollView: RefObject<ScrollView | null>,
    /** A view with the size of the scroll view. */
    private area: RefObject<View | null>,
  ) {}

  /** Calls the listener on every scroll and whenever the content's size changes. */
  subscribe = this.listeners.add;

  /** Returns the distance from the top of the visible area to an element, and the height of that area. */
  locate(element: View | null) {
    const [box, area] = [frameOf(element), frameOf(this.area.current)];
    return { top: box && area ? box.top - area.top : 0, height: area?.height ?? 0 };
  }

  /** Whether a part of an element is visible. */
  isVisible(element: View | null) {
    const [box, area] = [frameOf(element), frameOf(this.area.current)];
    if (!box || !area) return true;
    return box.top < area.bottom && box.bottom > area.top && box.left < area.right && box.right > area.left;
  }

  /** Scrolls by a distance without an animation. */
  scrollBy(distance: number) {
    this.scrollView.current?.scrollTo({ y: this.offset + distance, animated: false });
  }

  /** Call when another page is shown. Restores its offset if the player returns to it. */
  restore(entry: string) {
    this.entry = entry;
    this.offset = 0;
    this.target = offsets.get(entry) ?? 0;
    this.scrollToTarget();
  }

  /** Call when the same page gets another history entry, such as for a changed query. Keeps the offset. */
  changeEntry(entry: string) {
    this.entry = entry;
    offsets.set(entry, this.offset);
  }

  onScroll(offset: number) {
    // While restoring, the content may still be too short, so that the offset grows step by step. Scrolling back up ends it.
    const isRestoring = this.target !== undefined && offset < this.target - 1 && offset >= this.offset - 1;
    this.offset = offset;
    if (!isRestoring) {
      this.target = undefined;
      offsets.set(this.entry, offset);
    }
    this.listeners.notify();
  }

  onContentSizeChange() {
    if (this.target) this.scrollToTarget();
    else this.listeners.notify();
  }

  private scrollToTarget() {
    this.scrollView.current?.scrollTo({ y: this.target, animated: false });
    this.listeners.notify();
  }
}

type Frame = Record<'top' | 'bottom' | 'left' | 'right' | 'height', number>;

/** Measures an element synchronously. React Native's types lack this method. Undefined in unit tests, which have no layout. */
export const frameOf = (element: View | null) =>
  (element as { getBoundingClientRect?: () => Frame } | null)?.getBoundingClientRect?.();

/** By default, for elements outside the page's scroll view: no scrolling. */
export const PageScrollContext = createContext(new PageScroll({ current: null }, { current: null }));
