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
import { getFrame } from '@/ui/scroll/PageScroll';
import { Carousel, type CarouselHandle, type CarouselProps } from './Carousel';
import { SwiperContext } from './SwiperContext';
import { SwiperPagination, type SwiperPaginationProps } from './SwiperPagination';

type InheritedProps = Partial<
  Omit<CarouselProps, 'ref' | 'slides' | 'panGestureHandlerProps' | 'isPaused' | 'onPauseChange'>
>;

export interface SwiperProps extends InheritedProps {
  children?: ReactNode;
  pagination?: boolean;
  dotsKind?: SwiperPaginationProps['dotsKind'];
  paginationStyle?: StyleProp<ViewStyle>;
  customPagination?: ReactElement;
  leftArrow?: ReactElement;
  rightArrow?: ReactElement;
  carouselRef?: RefObject<CarouselHandle | null>;
}

const panGestureHandlerProps = { activeOffsetX: [-10, 10], failOffsetY: [-10, 10] } as const;

/** A horizontal slideshow, at least as high as its tallest slide. */
export function Swiper({
  children,
  startIndex = 0,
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
  const hasSeveralSlides = slides.length > 1;

  const ownRef = useRef<CarouselHandle>(null);
  const carousel = carouselRef ?? ownRef;
  const [activeSlide, setActiveSlide] = useState(startIndex);
  /** In ms. */
  const [activeSlideDuration, setActiveSlideDuration] = useState(0);
  const [isPaused, setPaused] = useState(false);
  const [maxHeight, setMaxHeight] = useState(height);

  return (
    <SwiperContext
      value={{
        slidesCount: slides.length,
        activeSlide,
        swipeToNext: () => carousel.current?.next(),
        swipeToPrev: () => carousel.current?.prev(),
        swipeTo(index) {
          carousel.current?.scrollTo({ index, animated: true });
          // Marks the pressed dot at once, not after the animation.
          setActiveSlide(index);
        },
        activeSlideDuration,
        setActiveSlideDuration,
        isPaused,
      }}
    >
      {hasSeveralSlides && activeSlide !== 0 && leftArrow}
      <Carousel
        {...rest}
        ref={carousel}
        startIndex={startIndex}
        width={width ?? window.width}
        height={maxHeight}
        loop={loop && hasSeveralSlides}
        autoPlayInterval={autoPlayInterval || 3000}
        panGestureHandlerProps={panGestureHandlerProps}
        isPaused={isPaused}
        onPauseChange={setPaused}
        onSnapToItem={(index) => {
          setActiveSlide(index);
          onSnapToItem?.(index);
        }}
        slides={slides.map((slide, index) => (
          <MeasuredSlide
            // biome-ignore lint/suspicious/noArrayIndexKey: slides have no ids
            key={index}
            onHeight={(slideHeight) => setMaxHeight((current) => Math.max(current, slideHeight))}
          >
            {slide}
          </MeasuredSlide>
        ))}
      />
      {hasSeveralSlides && activeSlide !== slides.length - 1 && rightArrow}
      {pagination && hasSeveralSlides && <SwiperPagination dotsKind={dotsKind} style={paginationStyle} />}
      {hasSeveralSlides && customPagination}
    </SwiperContext>
  );
}

/** Reports its height before the first paint, so that the layout doesn't jump. */
function MeasuredSlide({ onHeight, children }: { onHeight: (height: number) => void; children: ReactNode }) {
  const view = useRef<View>(null);
  const reportHeight = useEffectEvent(onHeight);
  useLayoutEffect(() => reportHeight(getFrame(view.current)?.height ?? 0), []);
  return (
    <View ref={view} style={stylesBase.measured} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      {children}
    </View>
  );
}

// Fills the height of the slideshow, and can grow beyond it.
const stylesBase = StyleSheet.create({ measured: { flexGrow: 1 } });
