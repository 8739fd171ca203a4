import { Children, type ReactNode, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/ui/icon';
import { EdgeArrow } from '@/ui/swiper/EdgeArrow';

interface HorizontalScrollProps {
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Horizontal scrolling for wide content. Edges with hidden content fade out and have an arrow button. */
export function HorizontalScroll({ style, contentContainerStyle, children }: HorizontalScrollProps) {
  const strip = useRef<ScrollView>(null);
  const [content, setContent] = useState(0);
  const [view, setView] = useState(0);
  const [offset, setOffset] = useState(0);

  const isScrollable = view > 0 && Math.floor(content) > Math.ceil(view);
  const isAtEnd = Math.floor(content - offset) <= Math.ceil(view);
  const step = content / Math.max(Children.count(children), 1);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setOffset(nativeEvent.contentOffset.x);
  const edge = (isNext: boolean) => (
    <EdgeArrow
      isNext={isNext}
      gradient
      onPress={() => strip.current?.scrollTo({ x: offset + (isNext ? step : -step), animated: true })}
    >
      <Icon name="arrow-2" size={24} />
    </EdgeArrow>
  );

  return (
    <View style={[stylesBase.box, style]}>
      <ScrollView
        ref={strip}
        // For scrolling with the arrow keys.
        tabIndex={isScrollable ? 0 : undefined}
        horizontal
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onLayout={({ nativeEvent }) => setView(nativeEvent.layout.width)}
        onContentSizeChange={setContent}
        style={stylesBase.strip}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
      </ScrollView>
      {isScrollable && offset > 0 && edge(false)}
      {isScrollable && !isAtEnd && edge(true)}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { overflow: 'hidden' },
  // Otherwise the scroll view would stretch to the height of its neighbours.
  strip: { flexGrow: 0 },
});
