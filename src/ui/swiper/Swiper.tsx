import {
  Children,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { frameOf } from '@/ui/scroll/PageScroll';
import { Carousel, type CarouselHandle, type CarouselProps } from './Carousel';
import { SwiperContext } from './SwiperContext';
import { SwiperPagination, type SwiperPaginationProps } from './SwiperPagination';

type PassedOn = Partial<Omit<CarouselProps, 'ref' | 'slides' | 'panGestureHandlerProps' | 'isHeld' | 'onHold'>>;

export interface SwiperProps extends PassedOn {
  /** Each child is a slide. */
  children?: ReactNode;
  /** Dots below the slides. */
  pagination?: boolean;
  dotsKind?: SwiperPaginationProps['dotsKind'];
  paginationStyle?: StyleProp<ViewStyle>;
  /** Another kind of pagination. */
  customPagination?: ReactElement;
  leftArrow?: ReactElement;
  rightArrow?: ReactElement;
  /** Lets the owner turn the slides. */
  carouselRef?: RefObject<CarouselHandle | null>;
}

const panGestureHandlerProps = { activeOffsetX: [-10, 10], failOffsetY: [-10, 10] } as const;

/** A sideways slide show, as wide as the window and as high as its tallest slide if nothing else is said. */
export function Swiper({
  children,
  width,
  height = 0,
  loop = false,
  autoPlayInterval,
  pagination,
  dotsKind,
  paginationStyle,
  customPagination,
  leftArrow,
  rightArrow,
  carouselRef,
  onSnapToItem,
  ...rest
}: SwiperProps) {
  const window = useWindowDimensions();
  const slides = Children.toArray(children);
  const last = slides.length - 1;
  const hasMore = last > 0;

  const ownRef = useRef<CarouselHandle>(null);
  const carousel = carouselRef ?? ownRef;
  const [activeSlide, setActiveSlide] = useState(0);
  const [activeSlideDuration, setActiveSlideDuration] = useState(0);
  const [isHeld, setHeld] = useState(false);
  const [shownHeight, setShownHeight] = useState(height);

  return (
    <SwiperContext
      value={{
        slidesCount: slides.length,
        activeSlide,
        swipeToNext: () => carousel.current?.next(),
        swipeToPrev: () => carousel.current?.prev(),
        swipeTo(index) {
          carousel.current?.scrollTo({ index, animated: true });
          setActiveSlide(index);
        },
        activeSlideDuration,
        setActiveSlideDuration,
        isHeld,
      }}
    >
      {hasMore && activeSlide !== 0 && leftArrow}
      <Carousel
        {...rest}
        ref={carousel}
        width={width ?? window.width}
        height={shownHeight}
        loop={loop && hasMore}
        autoPlayInterval={autoPlayInterval || 3000}
        panGestureHandlerProps={panGestureHandlerProps}
        isHeld={isHeld}
        onHold={setHeld}
        onSnapToItem={(index) => {
          setActiveSlide(index);
          onSnapToItem?.(index);
        }}
        slides={slides.map((slide, index) => (
          <Measured
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide's place is what the swiper knows it by
            key={index}
            onHeight={(wanted) => setShownHeight((known) => Math.max(known, wanted))}
          >
            {slide}
          </Measured>
        ))}
      />
      {hasMore && activeSlide !== last && rightArrow}
      {pagination && hasMore && <SwiperPagination dotsKind={dotsKind} style={paginationStyle} />}
      {hasMore && customPagination}
    </SwiperContext>
  );
}

/** Says its height before it is seen, so that nothing below jumps, and again when it grows. */
function Measured({ onHeight, children }: { onHeight: (height: number) => void; children: ReactNode }) {
  const view = useRef<View>(null);
  const tell = useEffectEvent(onHeight);
  useLayoutEffect(() => tell(frameOf(view.current)?.height ?? 0), []);
  return (
    <View ref={view} style={stylesBase.measured} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      {children}
    </View>
  );
}

// Fills its page, and says when the slide needs more.
const stylesBase = StyleSheet.create({ measured: { flexGrow: 1 } });
