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
  /**
   * The right arrow scrolls to the item after this one. After an arrow press it is the first visible item, so the list
   * moves by one item. After a swipe it is the last fully visible one, so the list moves by a page.
   */
  const [index, setIndex] = useState(0);
  const [visibleWidth, setVisibleWidth] = useState(0);
  const itemCount = data?.length ?? 0;
  const lastIndex = itemCount - 1;
  const maxOffset = itemCount * componentWidth - visibleWidth;

  const detectScrollEnd = useScrollEnd(({ layoutMeasurement, contentOffset: { x } }) => {
    onScrollEnd?.(x);
    // A scroll that ends at `offset.current` was started by an arrow, which has already set the index.
    if (Math.abs(x - offset.current) < 1) return;
    offset.current = x;
    const lastVisible = Math.floor((layoutMeasurement.width + x) / componentWidth) - 1;
    setIndex(Math.max(0, Math.min(lastVisible, lastIndex)));
  });

  const goTo = (nextIndex: number) => {
    offset.current = Math.min(nextIndex * componentWidth, maxOffset);
    list.current?.scrollToOffset({ offset: offset.current });
    // At the end of the list, the last index hides the right arrow.
    setIndex(offset.current < maxOffset ? nextIndex : lastIndex);
  };
  const goBack = () => {
    // After a swipe and at the end of the list, `index` isn't the first visible item.
    const firstVisible = Math.round(offset.current / componentWidth);
    goTo(Math.max(0, Math.min(index, firstVisible) - 1));
  };

  return (
    <>
      {withArrowLeft && index > 0 && maxOffset > 0 && (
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
      {withArrowRight && index < lastIndex && maxOffset > 0 && (
        <EdgeArrow isNext gradient onPress={() => goTo(index + 1)}>
          {rightArrowComponent}
        </EdgeArrow>
      )}
    </>
  );
}
