import { type ReactNode, useRef, useState } from 'react';
import { EdgeArrow } from '@/ui/swiper/EdgeArrow';
import { Row, type RowHandle, type RowProps } from './Row';
import { useScrollRest } from './useScrollRest';

export interface SwiperFlatListProps<Item> extends Omit<RowProps<Item>, 'ref' | 'itemWidth'> {
  /** Of one item, with the gap beside it. */
  componentWidth: number;
  withArrowLeft?: boolean;
  withArrowRight?: boolean;
  leftArrowComponent?: ReactNode;
  rightArrowComponent?: ReactNode;
  /** Tells where a scroll came to rest. */
  onRest?: (offset: number) => void;
}

/** A sideways list of items of equal width, which draws only those near the visible part. */
export function SwiperFlatList<Item>({
  data,
  componentWidth,
  withArrowLeft,
  withArrowRight,
  leftArrowComponent,
  rightArrowComponent,
  onRest,
  onScroll,
  ...rest
}: SwiperFlatListProps<Item>) {
  const list = useRef<RowHandle>(null);
  /** Where the list rests, or where an arrow has sent it. */
  const offset = useRef(0);
  const [index, setIndex] = useState(0);
  const [shownWidth, setShownWidth] = useState(0);
  const last = (data?.length ?? 0) - 1;
  /** How far the list can scroll. */
  const end = (last + 1) * componentWidth - shownWidth;

  const awaitRest = useScrollRest(({ layoutMeasurement, contentOffset: { x } }) => {
    onRest?.(x);
    // An arrow has named its item already.
    if (Math.abs(x - offset.current) < 1) return;
    offset.current = x;
    const lastWhole = Math.floor((layoutMeasurement.width + x) / componentWidth) - 1;
    setIndex(Math.max(0, Math.min(lastWhole, last)));
  });

  const goTo = (next: number) => {
    offset.current = Math.min(next * componentWidth, end);
    list.current?.scrollToOffset({ offset: offset.current });
    // Where the row ends before that, its last item is in view.
    setIndex(offset.current < end ? next : last);
  };
  // After a swipe the index is that of the last whole item: what lies before it may be in view already.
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
        onLayout={({ nativeEvent }) => setShownWidth(nativeEvent.layout.width)}
        {...rest}
        onScroll={(event) => {
          awaitRest(event);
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
