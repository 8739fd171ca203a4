/*
 * Lays children out in a horizontal scroll view and mounts them in batches. Layout, content size
 * and scroll events feed the visible width, content width and offset, from which each render
 * derives the arrows, the distance of an arrow press and whether another batch is due. A new batch
 * usually widens the content, and loading goes on until enough is rendered or no children are
 * left.
 */
import { Children, type ReactNode, startTransition, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useEffectOn } from '@/core/useEffectOn';
import { Icon } from '@/ui/icon';
import { EdgeArrow } from '@/ui/swiper/EdgeArrow';
import { noSwipeBack } from './noSwipeBack';

interface HorizontalScrollProps {
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const BATCH_SIZE = 8;
/** Width of the content that is rendered beyond the right edge, in screens. */
const RENDERED_SCREENS = 2;

/** Scrolls wide content horizontally, with arrow buttons. Renders more children as the player scrolls. */
export function HorizontalScroll({ style, contentContainerStyle, children }: HorizontalScrollProps) {
  const scrollView = useRef<ScrollView>(null);
  const [contentWidth, setContentWidth] = useState(0);
  const [visibleWidth, setVisibleWidth] = useState(0);
  const [offset, setOffset] = useState(0);

  // Rounded, so that a fraction of a point doesn't count as more content.
  const isScrollable = visibleWidth > 0 && Math.floor(contentWidth) > Math.ceil(visibleWidth);
  const isAtEnd = Math.floor(contentWidth - offset) <= Math.ceil(visibleWidth);

  // Drops null, undefined and booleans, so `items.length` counts only children that can render.
  const items = Children.toArray(children);
  const [count, setCount] = useState(BATCH_SIZE);
  // Distance of an arrow press: with 8 of 20 children rendered in a width of 800, it is 100. The
  // outer `max` prevents a division by zero without children.
  const averageChildWidth = contentWidth / Math.max(Math.min(count, items.length), 1);
  // Covers the visible screen plus those beyond it: with 300 visible and an offset of 100, more is
  // due while the content is narrower than 1000. Before the first layout, nothing is added.
  const isEndNear = visibleWidth > 0 && contentWidth - offset < (1 + RENDERED_SCREENS) * visibleWidth;
  const needsMore = isEndNear && count < items.length;
  // `count` is listed too, because `needsMore` can stay true after a batch, and the next one would
  // then never be requested.
  useEffectOn(() => needsMore && startTransition(() => setCount(count + BATCH_SIZE)), needsMore, count);

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setOffset(nativeEvent.contentOffset.x);
  const scrollBy = (distance: number) => scrollView.current?.scrollTo({ x: offset + distance, animated: true });
  const renderArrow = (direction: -1 | 1) => (
    <EdgeArrow isNext={direction === 1} gradient onPress={() => scrollBy(direction * averageChildWidth)}>
      <Icon name="arrow-2" size={24} />
    </EdgeArrow>
  );

  return (
    <View style={[stylesBase.box, style]}>
      <ScrollView
        ref={scrollView}
        // For scrolling with the arrow keys.
        tabIndex={isScrollable ? 0 : undefined}
        horizontal
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
        onContentSizeChange={setContentWidth}
        style={[stylesBase.scrollView, noSwipeBack]}
        contentContainerStyle={contentContainerStyle}
      >
        {items.slice(0, count)}
      </ScrollView>
      {isScrollable && offset > 0 && renderArrow(-1)}
      {isScrollable && !isAtEnd && renderArrow(1)}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { overflow: 'hidden' },
  // By default, a scroll view grows to the height of its parent.
  scrollView: { flexGrow: 0 },
});
