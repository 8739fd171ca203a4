import { type Ref, useState } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

export interface RowHandle {
  scrollToOffset: (target: { offset: number }) => void;
}

export interface RowProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  ref?: Ref<RowHandle>;
  data?: readonly Item[];
  itemWidth: number;
  /** Initial scroll offset. */
  startOffset?: number;
}

/** A horizontal list of items of equal width. On phones it is React Native's `FlatList`. */
export function Row<Item>({ ref, data, itemWidth, startOffset = 0, ...rest }: RowProps<Item>) {
  // Constant: `FlatList` would scroll to a changed index as soon as an item is added or removed.
  const [initialIndex] = useState(Math.round(startOffset / itemWidth));
  return (
    <FlatList
      ref={ref as Ref<FlatList<Item>>}
      data={data}
      horizontal
      pagingEnabled
      keyboardShouldPersistTaps="handled"
      snapToAlignment="start"
      showsHorizontalScrollIndicator={false}
      getItemLayout={(_, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
      keyExtractor={(_, index) => String(index)}
      initialScrollIndex={initialIndex}
      initialNumToRender={3}
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={200}
      windowSize={5}
      removeClippedSubviews
      scrollEventThrottle={16}
      {...rest}
    />
  );
}
