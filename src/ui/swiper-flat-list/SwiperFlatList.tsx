import { type ReactNode, useRef, useState } from 'react';
import { FlatList, type FlatListProps, Pressable, StyleSheet } from 'react-native';
import { GradientBlock } from '@/ui/gradient';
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
  ...rest
}: SwiperFlatListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const movedByArrow = useRef(false);
  const [index, setIndex] = useState(0);
  const last = (data?.length ?? 0) - 1;

  const onScroll = useScrollRest(({ layoutMeasurement, contentOffset }) => {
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
      {withArrowLeft && index > 0 && <Arrow onPress={() => goTo(index - 1)}>{leftArrowComponent}</Arrow>}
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
        onScroll={onScroll}
        scrollEventThrottle={16}
        {...rest}
      />
      {withArrowRight && index < last && (
        <Arrow isNext onPress={() => goTo(index + 1)}>
          {rightArrowComponent}
        </Arrow>
      )}
    </>
  );
}

interface ArrowProps {
  isNext?: boolean;
  onPress: () => void;
  children: ReactNode;
}

function Arrow({ isNext, onPress, children }: ArrowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [
        stylesBase.arrow,
        isNext ? stylesBase.next : stylesBase.previous,
        pressed && stylesBase.pressed,
      ]}
      onPress={onPress}
    >
      <GradientBlock kind="gradient-9" style={stylesBase.shade} />
      {children}
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    zIndex: 1,
    width: 42,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
  previous: { left: 0 },
  next: { right: 0, transform: [{ scaleX: -1 }] },
  // The gradient is opaque at its right end: that part lies outside, so that the items fade out at the very edge.
  shade: { ...StyleSheet.absoluteFill, left: -28, transform: [{ scaleX: -1 }] },
});
