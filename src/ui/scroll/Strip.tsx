import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useOnChange } from '@/core/useOnChange';
import { scrollToFocused } from '@/platform/scrollToFocused';

interface StripProps {
  /** The name of the button that is chosen. */
  chosen: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Draws the buttons, each with `onLayout={follow(name)}`. */
  children: (follow: (name: string) => (event: LayoutChangeEvent) => void) => ReactNode;
}

/** The layout keeps so much free beside every page. */
const PAGE_PADDING = 8;

/**
 * A menu in a row, which scrolls from edge to edge of the screen. The chosen button comes to the page's left edge, also
 * when one before it arrives late.
 */
export function Strip({ chosen, style, contentContainerStyle, children }: StripProps) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});
  const show = (x = PAGE_PADDING, animated = true) => strip.current?.scrollTo({ x: x - PAGE_PADDING, animated });
  useOnChange(() => show(places.current[chosen]), chosen);

  const follow =
    (name: string) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { x } = nativeEvent.layout;
      places.current[name] = x;
      if (name === chosen) show(x, false);
    };
  return (
    <ScrollView
      ref={strip}
      style={[stylesBase.strip, style]}
      contentContainerStyle={[stylesBase.content, contentContainerStyle]}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      onFocus={scrollToFocused}
    >
      {children(follow)}
    </ScrollView>
  );
}

const stylesBase = StyleSheet.create({
  strip: { marginHorizontal: -PAGE_PADDING },
  content: { paddingHorizontal: PAGE_PADDING },
});
