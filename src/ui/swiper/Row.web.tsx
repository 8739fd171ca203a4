import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { noSwipeBack } from '@/ui/scroll/noSwipeBack';
import type { RowProps } from './Row';

/** Number of items rendered beyond each edge, so that fast scrolling shows no gaps. */
const OVERSCAN = 2;

/** A small virtualized list for browsers. `FlatList` would add much code, and all items have the same width. */
export function Row<Item>({
  ref,
  data = [],
  itemWidth,
  startOffset = 0,
  renderItem,
  onScroll,
  onLayout,
  testID,
}: RowProps<Item>) {
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToOffset: ({ offset }) => scrollView.current?.scrollTo({ x: offset }) }));
  const [initialOffset] = useState(startOffset);
  useLayoutEffect(() => scrollView.current?.scrollTo({ x: initialOffset, animated: false }), [initialOffset]);

  const [firstVisible, setFirstVisible] = useState(Math.floor(initialOffset / itemWidth));
  const [width, setWidth] = useState(0);
  const first = Math.max(0, firstVisible - OVERSCAN);
  const end = Math.min(data.length, firstVisible + Math.ceil(width / itemWidth) + OVERSCAN);

  return (
    <ScrollView
      ref={scrollView}
      testID={testID}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      style={noSwipeBack}
      contentContainerStyle={{ paddingLeft: first * itemWidth, paddingRight: (data.length - end) * itemWidth }}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
      onScroll={(event) => {
        setFirstVisible(Math.max(0, Math.floor(event.nativeEvent.contentOffset.x / itemWidth)));
        onScroll?.(event);
      }}
    >
      {data.slice(first, end).map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: items have no ids
        <View key={first + index}>{renderItem?.({ item, index: first + index, separators })}</View>
      ))}
    </ScrollView>
  );
}

const noop = () => {};
/** Required by the type of `renderItem`. The list has no separators. */
const separators = { highlight: noop, unhighlight: noop, updateProps: noop };
