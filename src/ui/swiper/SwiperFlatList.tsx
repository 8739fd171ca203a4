import { type ReactNode, useRef, useState } from 'react';
import { EdgeArrow } from './EdgeArrow';
import { Row, type RowHandle, type RowProps } from './Row';
import { useScrollEnd } from './useScrollEnd';

export interface SwiperFlatListProps<Item> extends Omit<RowProps<Item>, 'ref' | 'itemWidth'> {
  /** Width of an item, including its gap. */
  componentWidth: number;
  withArrowLeft?: boolean;
  withArrowRight?: boolean;
  leftArrowComponent?: ReactNode;
  rightArrowComponent?: ReactNode;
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
  /** The item that the right arrow brings to the left edge. */
  const [nextIndex, setNextIndex] = useState(1);
  const [visibleWidth, setVisibleWidth] = useState(0);
  const itemCount = data?.length ?? 0;
  const maxOffset = itemCount * componentWidth - visibleWidth;

  const detectScrollEnd = useScrollEnd(({ layoutMeasurement, contentOffset: { x } }) => {
    onScrollEnd?.(x);
    const wasSwiped = Math.abs(x - offset.current) >= 1;
    if (!wasSwiped) return;
    offset.current = x;
    // After a swipe, this is the first item that isn't fully visible.
    setNextIndex(Math.max(1, Math.floor((layoutMeasurement.width + x) / componentWidth)));
  });

  const goTo = (index: number) => {
    offset.current = Math.min(index * componentWidth, maxOffset);
    list.current?.scrollToOffset({ offset: offset.current });
    setNextIndex(offset.current < maxOffset ? index + 1 : itemCount);
  };
  const goBack = () => goTo(Math.max(0, Math.round(offset.current / componentWidth) - 1));

  return (
    <>
      {withArrowLeft && nextIndex > 1 && maxOffset > 0 && (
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
      {withArrowRight && nextIndex < itemCount && maxOffset > 0 && (
        <EdgeArrow isNext gradient onPress={() => goTo(nextIndex)}>
          {rightArrowComponent}
        </EdgeArrow>
      )}
    </>
  );
}
