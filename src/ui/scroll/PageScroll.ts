import { createContext, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

/** How far each place of the history was scrolled, also while the app makes room for another screen. */
const offsets = new Map<string, number>();

/** What a page can learn of the scroll area that it stands in, without being drawn again. */
export class PageScroll {
  private listeners = new Set<() => void>();
  private place = '';
  private offset = 0;
  /** Where the player was at this place, until the content is long enough for it again. */
  private target?: number;

  constructor(
    private scrollView: RefObject<ScrollView | null>,
    /** Covers the scroll area. */
    private area: RefObject<View | null>,
  ) {}

  /** Tells of each scroll, and of each change of the content's length. */
  subscribe(listener: () => void) {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  }

  /** How far an element begins below the upper edge of the area, and the area's height. */
  locate(element: View | null) {
    const [box, area] = [frameOf(element), frameOf(this.area.current)];
    return { top: box && area ? box.top - area.top : 0, height: area?.height ?? 0 };
  }

  /** Whether some of an element is in sight, neither scrolled nor swiped away. */
  shows(element: View | null) {
    const [box, area] = [frameOf(element), frameOf(this.area.current)];
    if (!box || !area) return true;
    return box.top < area.bottom && box.bottom > area.top && box.left < area.right && box.right > area.left;
  }

  /** Moves the content up by so much at once. */
  scrollBy(distance: number) {
    this.scrollView.current?.scrollTo({ y: this.offset + distance, animated: false });
  }

  /** A new place begins at its top; one that the player comes back to, where it was left. */
  enter(place: string) {
    this.place = place;
    this.offset = 0;
    this.target = offsets.get(place) ?? 0;
    this.approach();
  }

  /** The same page stands at another place now, such as one with another query. */
  rename(place: string) {
    this.place = place;
    offsets.set(place, this.offset);
  }

  onScroll(offset: number) {
    // The content ended before the target; a player who scrolls back up wants to be elsewhere.
    const isOnItsWay = this.target !== undefined && offset < this.target - 1 && offset >= this.offset - 1;
    this.offset = offset;
    if (!isOnItsWay) {
      this.target = undefined;
      offsets.set(this.place, offset);
    }
    this.tell();
  }

  onContentSizeChange() {
    if (this.target) this.approach();
    else this.tell();
  }

  private approach() {
    this.scrollView.current?.scrollTo({ y: this.target, animated: false });
    this.tell();
  }

  private tell() {
    for (const listener of this.listeners) listener();
  }
}

type Frame = Record<'top' | 'bottom' | 'left' | 'right' | 'height', number>;

/** An element's place, at once. The typings lack it; where nothing is laid out it is absent. */
export const frameOf = (element: View | null) =>
  (element as { getBoundingClientRect?: () => Frame } | null)?.getBoundingClientRect?.();

/** Elements outside of the layout's scroll area stand at its top. */
export const PageScrollContext = createContext(new PageScroll({ current: null }, { current: null }));
