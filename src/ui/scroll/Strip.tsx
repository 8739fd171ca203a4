import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, Platform, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useEffectOn } from '@/core/useEffectOn';
import { ignoreRepeatedPress } from '@/platform/repeatedPress';
import { noSwipeBack } from './noSwipeBack';

interface StripProps {
  selected: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Renders the buttons, each with `onLayout={trackPosition(name)}`. */
  children: (trackPosition: (name: string) => (event: LayoutChangeEvent) => void) => ReactNode;
}

const PAGE_PADDING = 8;

/** A row of buttons that scrolls horizontally and keeps the selected button at the left edge. */
export function Strip({ selected, style, contentContainerStyle, children }: StripProps) {
  const scrollView = useRef<ScrollView>(null);
  const positions = useRef<Record<string, number>>({});
  const scrollTo = (x: number, { animated = true } = {}) =>
    scrollView.current?.scrollTo({ x: x - PAGE_PADDING, animated });
  useEffectOn(() => {
    const position = positions.current[selected];
    scrollTo(position ?? PAGE_PADDING);
    // The buttons move, so the second tap of a double tap would press a neighbour.
    if (position !== undefined) ignoreRepeatedPress();
  }, selected);

  const trackPosition =
    (name: string) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { x } = nativeEvent.layout;
      positions.current[name] = x;
      if (name === selected) scrollTo(x, { animated: false });
    };
  return (
    <ScrollView
      ref={scrollView}
      style={[stylesBase.strip, noSwipeBack, style]}
      contentContainerStyle={[stylesBase.content, contentContainerStyle]}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      // Before the other buttons have loaded, the strip may be too short to scroll this far.
      onContentSizeChange={() => scrollTo(positions.current[selected] ?? PAGE_PADDING, { animated: false })}
      onFocus={Platform.OS === 'web' ? ({ target }) => revealFocused(target) : undefined}
    >
      {children(trackPosition)}
    </ScrollView>
  );
}

/** Scrolls a button fully into view, as phones do by themselves. Not during a tap, which would then miss the button. */
function revealFocused(button: unknown) {
  const hasKeyboardFocus = button instanceof HTMLElement && button.matches(':focus-visible');
  if (hasKeyboardFocus) button.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

const stylesBase = StyleSheet.create({
  strip: { marginHorizontal: -PAGE_PADDING },
  content: { paddingHorizontal: PAGE_PADDING },
});
