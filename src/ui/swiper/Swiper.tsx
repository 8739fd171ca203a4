import { Children, type ReactNode, useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useScrollRest } from '@/ui/swiper-flat-list';
import { SwiperContext } from './SwiperContext';

export interface SwiperProps {
  /** Each child is a slide. */
  children: ReactNode;
  /** Of every slide; the window's width when it is not given. */
  width?: number;
  height?: number;
  /** The last slide is followed by the first. */
  loop?: boolean;
  customPagination?: ReactNode;
}

/** A sideways slide show. */
export function Swiper({ children, width, height = 0, loop = false, customPagination }: SwiperProps) {
  const window = useWindowDimensions();
  const slideWidth = width ?? window.width;
  const slides = Children.toArray(children);

  const track = useRef<ScrollView>(null);
  const [activeSlide, setActiveSlide] = useState(0);
  const [activeSlideDuration, setActiveSlideDuration] = useState(0);

  const swipeTo = (index: number) => {
    track.current?.scrollTo({ x: index * slideWidth });
    setActiveSlide(index);
  };
  const swipeBy = (step: number) => {
    const next = activeSlide + step;
    if (loop) swipeTo((next + slides.length) % slides.length);
    else if (next in slides) swipeTo(next);
  };
  const onScroll = useScrollRest(({ contentOffset }) => setActiveSlide(Math.round(contentOffset.x / slideWidth)));

  return (
    <SwiperContext
      value={{
        slidesCount: slides.length,
        activeSlide,
        swipeTo,
        swipeToNext: () => swipeBy(1),
        swipeToPrev: () => swipeBy(-1),
        activeSlideDuration,
        setActiveSlideDuration,
      }}
    >
      <ScrollView
        ref={track}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={{ width: slideWidth, height, flexGrow: 0 }}
        onScroll={onScroll}
        scrollEventThrottle={16}
      >
        {slides.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide's place is what the swiper knows it by
          <View key={index} style={{ width: slideWidth, height }}>
            {slide}
          </View>
        ))}
      </ScrollView>
      {slides.length > 1 && customPagination}
    </SwiperContext>
  );
}
