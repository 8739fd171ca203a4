import { type ReactNode, useRef, useState } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { EdgeArrow } from '@/ui/swiper/EdgeArrow';
import { useScrollRest } from './useScrollRest';

export interface SwiperFlatListProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  data?: readonly Item[];
  /** Of one item, with the gap beside it. */
  componentWidth: number;
  withArrowLeft?: boolean;
  withArrowRight?: boolean;
  leftArrowComponent?: ReactNode;
  rightArrowComponent?: ReactNode;
}

/** A sideways list of items of equal width, which draws only those near the visible part. */
export function SwiperFlatList<Item>({
  data,
  componentWidth,
  withArrowLeft,
  withArrowRight,
  leftArrowComponent,
  rightArrowComponent,
  onScroll,
  ...rest
}: SwiperFlatListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const movedByArrow = useRef(false);
  const [index, setIndex] = useState(0);
  const last = (data?.length ?? 0) - 1;

  const awaitRest = useScrollRest(({ layoutMeasurement, contentOffset }) => {
    if (!movedByArrow.current) {
      const lastWhole = Math.floor((layoutMeasurement.width + contentOffset.x) / componentWidth) - 1;
      setIndex(Math.max(0, Math.min(lastWhole, last)));
    }
    movedByArrow.current = false;
  });

  const goTo = (next: number) => {
    movedByArrow.current = true;
    list.current?.scrollToOffset({ offset: next * componentWidth });
    setIndex(next);
  };

  return (
    <>
      {withArrowLeft && index > 0 && (
        <EdgeArrow gradient onPress={() => goTo(index - 1)}>
          {leftArrowComponent}
        </EdgeArrow>
      )}
      <FlatList
        ref={list}
        data={data}
        horizontal
        pagingEnabled
        snapToAlignment="start"
        showsHorizontalScrollIndicator={false}
        getItemLayout={(_, item) => ({ length: componentWidth, offset: componentWidth * item, index: item })}
        keyExtractor={(_, item) => String(item)}
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        updateCellsBatchingPeriod={200}
        windowSize={5}
        removeClippedSubviews
        scrollEventThrottle={16}
        {...rest}
        onScroll={(event) => {
          awaitRest(event);
          onScroll?.(event);
        }}
      />
      {withArrowRight && index < last && (
        <EdgeArrow isNext gradient onPress={() => goTo(index + 1)}>
          {rightArrowComponent}
        </EdgeArrow>
      )}
    </>
  );
}
