import { Children, type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { EdgeArrow } from '@/ui/swiper/EdgeArrow';

/** A row of tiles, with an arrow on each side that hides more of them. */
export function Scroll({ children }: { children: ReactNode }) {
  const strip = useRef<ScrollView>(null);
  const [content, setContent] = useState(0);
  const [view, setView] = useState(0);
  const [offset, setOffset] = useState(0);

  const isMeasured = content > 0 && view > 0;
  const isScrollable = isMeasured && content >= view;
  const isAtEnd = Math.floor(content - offset) <= Math.floor(view);
  const step = content / Math.max(Children.count(children), 1);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setOffset(nativeEvent.contentOffset.x);
  const move = (by: number) => strip.current?.scrollTo({ x: offset + by, animated: true });

  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onLayout={({ nativeEvent }) => setView(nativeEvent.layout.width)}
        onContentSizeChange={setContent}
      >
        {children}
      </ScrollView>
      {isScrollable && offset > 0 && (
        <EdgeArrow gradient onPress={() => move(-step)}>
          <Icon name="arrow-2" size={24} />
        </EdgeArrow>
      )}
      {isScrollable && !isAtEnd && (
        <EdgeArrow isNext gradient onPress={() => move(step)}>
          <Icon name="arrow-2" size={24} />
        </EdgeArrow>
      )}
    </View>
  );
}
