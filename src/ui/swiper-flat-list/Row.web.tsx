import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { RowProps } from './Row';

/** How many items are drawn beyond each edge, so that a finger doesn't outrun them. */
const AHEAD = 2;

/** The phone's list is a large one; a row of equal items needs little of it. */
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
  const [start] = useState(startOffset);
  useLayoutEffect(() => scrollView.current?.scrollTo({ x: start, animated: false }), [start]);

  const [firstInSight, setFirstInSight] = useState(Math.floor(start / itemWidth));
  const [width, setWidth] = useState(0);
  const first = Math.max(0, firstInSight - AHEAD);
  const end = Math.min(data.length, firstInSight + Math.ceil(width / itemWidth) + AHEAD);

  return (
    <ScrollView
      ref={scrollView}
      testID={testID}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={{ paddingLeft: first * itemWidth, paddingRight: (data.length - end) * itemWidth }}
      onLayout={(event) => {
        setWidth(event.nativeEvent.layout.width);
        onLayout?.(event);
      }}
      onScroll={(event) => {
        setFirstInSight(Math.max(0, Math.floor(event.nativeEvent.contentOffset.x / itemWidth)));
        onScroll?.(event);
      }}
    >
      {data.slice(first, end).map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an item is known by its place
        <View key={first + index}>{renderItem?.({ item, index: first + index, separators })}</View>
      ))}
    </ScrollView>
  );
}

const nothing = () => {};
const separators = { highlight: nothing, unhighlight: nothing, updateProps: nothing };
