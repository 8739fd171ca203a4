import {
  isValidElement,
  type ReactNode,
  startTransition,
  useContext,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useHistoryMemory } from '@/core/routing/useHistoryState';
import { useLayoutEffectOn } from '@/core/useEffectOn';
import { getFrame, PageScrollContext, type Range } from './PageScroll';
import { ScrollContext } from './ScrollContext';

/** Distance from the visible area within which items are added. */
const RENDER_DISTANCE = 1000;
/** Distance from the visible area beyond which items are removed. Far, so that a browser's search finds their texts. */
const KEEP_DISTANCE = 5000;

type Size = Record<'width' | 'height', number>;

interface Rendered extends Range {
  /** Keeps the place of items that are no longer rendered. */
  sizes: (Size | undefined)[];
}

interface LongListProps {
  /** Number of items that are added at once. */
  batch?: number;
  /** With a name, Back returns to the same place in the list. */
  name?: string;
  /** Style of the box around each item, such as its share of the width. */
  itemStyle?: StyleProp<ViewStyle>;
  children: ReactNode[];
}

/**
 * Only renders the items near the visible area of the page or modal. On screens that scroll by themselves it renders all
 * items, because it only notices when the page or modal scrolls.
 */
export function LongList({ batch = 4, name, itemStyle, children }: LongListProps) {
  const pageScroll = useContext(PageScrollContext);
  const { isScrollEnabled } = useContext(ScrollContext);
  const memory = useHistoryMemory<Rendered>(`list ${name}`);
  const [rendered, setRendered] = useState<Rendered>(
    () => (name && memory.restore()) || { first: 0, end: batch, sizes: [] },
  );
  const { first, end, sizes } = rendered;
  const items = children.filter((child) => isValidElement(child));
  const reachedItems = items.slice(0, Math.max(end, sizes.length));

  const boxes = useRef<(View | null)[]>([]);
  const setBox = (index: number, box: View | null) => {
    boxes.current[index] = box;
  };
  const measure = () =>
    reachedItems.map((_, index) => (index >= first && index < end ? getSize(boxes.current[index]) : sizes[index]));
  const findNear = (distance: number) => pageScroll.findNear(boxes.current.slice(0, reachedItems.length), distance);

  const update = useEffectEvent(() => {
    const next = isScrollEnabled
      ? chooseItems(rendered, { batch, count: items.length, findNear })
      : { first: 0, end: Math.max(end, items.length) };
    const isSame = next.first === first && next.end === end;
    // Setting the same state replaces one that is still pending.
    const render = () => setRendered(isSame ? rendered : { ...next, sizes: measure() });
    // After a jump the visible items are missing, so they are rendered at once.
    const isJump = next.end <= first || next.first >= end;
    if (isJump) render();
    else startTransition(render);
  });
  useLayoutEffectOn(() => update(), rendered, items.length, isScrollEnabled);
  useLayoutEffect(() => pageScroll.subscribe(() => update()), [pageScroll]);

  const remember = useEffectEvent(() => {
    const visible = findNear(0);
    if (name && visible.first < visible.end) memory.save({ ...visible, sizes: measure() });
  });
  useLayoutEffect(() => () => remember(), []);

  return reachedItems.map((item, index) => {
    const isRendered = index >= first && index < end;
    return (
      <Box key={item.key} index={index} setBox={setBox} style={itemStyle} size={isRendered ? undefined : sizes[index]}>
        {isRendered && item}
      </Box>
    );
  });
}

interface Surroundings {
  batch: number;
  count: number;
  findNear: (distance: number) => Range;
}

/** Returns the items to render next. */
function chooseItems({ first, end }: Range, { batch, count, findNear }: Surroundings): Range {
  // An empty list keeps its range, or its first items would never show.
  if (!count) return { first, end };

  const visible = findNear(0);
  // After a jump, adding batches would render all items in between.
  const isElsewhere = visible.end < first || visible.first > end;
  if (isElsewhere) return visible;

  const near = findNear(RENDER_DISTANCE);
  // With 0, the whole list is far below.
  if (near.end > 0 && near.end >= end && end < count) return { first, end: end + batch };
  if (near.first < first) return { first: Math.max(first - batch, 0), end };

  const kept = findNear(KEEP_DISTANCE);
  const limit = (index: number) => Math.min(Math.max(index, kept.first), kept.end);
  return { first: limit(first), end: limit(end) };
}

interface BoxProps {
  index: number;
  setBox: (index: number, box: View | null) => void;
  style: StyleProp<ViewStyle>;
  /** Keeps the place of an item that isn't rendered. */
  size?: Size;
  children: ReactNode;
}

/** A separate component, so that React Compiler caches each item. */
const Box = ({ index, setBox, style, size, children }: BoxProps) => (
  <View ref={(box) => setBox(index, box)} style={[style, size]}>
    {children}
  </View>
);

function getSize(box?: View | null): Size | undefined {
  const frame = getFrame(box ?? null);
  // 1 less, because a rounded width could be too wide for the row, and the last item would wrap.
  return frame && { width: frame.width - 1, height: frame.height };
}
