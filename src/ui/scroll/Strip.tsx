import { type ReactNode, useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { useOnChange } from '@/core/useOnChange';

interface StripProps {
  /** The name of the button that is chosen. */
  chosen: string;
  /** What stays free before it. */
  gap?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Draws the buttons, each with `onLayout={follow(name)}`. */
  children: (follow: (name: string) => (event: LayoutChangeEvent) => void) => ReactNode;
}

/** A menu in a row. The chosen button comes to the left edge, also when one before it arrives late. */
export function Strip({ chosen, gap = 0, children, ...rest }: StripProps) {
  const strip = useRef<ScrollView>(null);
  const places = useRef<Record<string, number>>({});
  const show = (x = gap, animated = true) => strip.current?.scrollTo({ x: x - gap, animated });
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
      {...rest}
      ref={strip}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {children(follow)}
    </ScrollView>
  );
}
