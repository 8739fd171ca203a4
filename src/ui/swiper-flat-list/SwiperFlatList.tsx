import { type ReactNode, useRef, useState } from 'react';
import { EdgeArrow } from '@/ui/swiper/EdgeArrow';
import { Row, type RowHandle, type RowProps } from './Row';
import { useScrollEnd } from './useScrollEnd';

export interface SwiperFlatListProps<Item> extends Omit<RowProps<Item>, 'ref' | 'itemWidth'> {
  /** Width of an item, including its gap. */
  componentWidth: number;
  withArrowLeft?: boolean;
  withArrowRight?: boolean;
  leftArrowComponent?: ReactNode;
  rightArrowComponent?: ReactNode;
  /** Called with the offset at the end of each scroll. */
  onScrollEnd?: (offset: number) => void;
}

/** A horizontal, virtualized list of items of equal width, with arrow buttons. */
export function SwiperFlatList<Item>({
  data,
  componentWidth,
  withArrowLeft,
  withArrowRight,
  leftArrowComponent,
  rightArrowComponent,
  onScrollEnd,
  onScroll,
  ...rest
}: SwiperFlatListProps<Item>) {
  const list = useRef<RowHandle>(null);
  /** Current offset, or the target of a scroll started by an arrow. */
  const offset = useRef(0);
  const [index, setIndex] = useState(0);
  const [visibleWidth, setVisibleWidth] = useState(0);
  const last = (data?.length ?? 0) - 1;
  /** Maximum offset. */
  const end = (last + 1) * componentWidth - visibleWidth;

  const detectScrollEnd = useScrollEnd(({ layoutMeasurement, contentOffset: { x } }) => {
    onScrollEnd?.(x);
    // After a press on an arrow the index is already set.
    if (Math.abs(x - offset.current) < 1) return;
    offset.current = x;
    const lastVisible = Math.floor((layoutMeasurement.width + x) / componentWidth) - 1;
    setIndex(Math.max(0, Math.min(lastVisible, last)));
  });

  const goTo = (next: number) => {
    offset.current = Math.min(next * componentWidth, end);
    list.current?.scrollToOffset({ offset: offset.current });
    // At the end of the list, the last item is visible.
    setIndex(offset.current < end ? next : last);
  };
  // After a swipe, `index` is the last fully visible item, so the previous one may be visible already.
  const goBack = () => goTo(Math.max(0, Math.min(index, Math.round(offset.current / componentWidth)) - 1));

  return (
    <>
      {withArrowLeft && index > 0 && end > 0 && (
        <EdgeArrow gradient onPress={goBack}>
          {leftArrowComponent}
        </EdgeArrow>
      )}
      <Row
        ref={list}
        data={data}
        itemWidth={componentWidth}
        onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
        {...rest}
        onScroll={(event) => {
          detectScrollEnd(event);
          onScroll?.(event);
        }}
      />
      {withArrowRight && index < last && end > 0 && (
        <EdgeArrow isNext gradient onPress={() => goTo(index + 1)}>
          {rightArrowComponent}
        </EdgeArrow>
      )}
    </>
  );
}
