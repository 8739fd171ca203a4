/*
 * Shows the jackpots as a carousel of groups, in which each provider's group holds a carousel of
 * its own jackpots and the last slide holds the total. `JackpotsWidgets` reads the store and
 * decides whether there is anything to show; `JackpotsCarousel` lays out the slides. Before the
 * first response, the placeholder total keeps the block in place with a spinner. Dragging an inner
 * carousel past its end is turned into a step of the outer one.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Spinner } from '@/ui/feedback';
import { Icon } from '@/ui/icon';
import { useWhenNear } from '@/ui/scroll/useWhenNear';
import { type CarouselHandle, Swiper, SwiperPagination, SwiperSlide } from '@/ui/swiper';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useJackpotsGetData } from '../hooks';
import { useJackpotTranslationMessages } from '../messages';
import type { JackpotTotal, JackpotWidgetGroup } from '../records';
import { getJackpotsReceivedAt, getJackpotTotalSelector, getJackpotWidgetsSelector } from '../selectors';
import { CardJackpot } from './CardJackpot';
import { callFuncOnSwiperOverscroll } from './callFuncOnSwiperOverscroll';
import { Jackpot } from './Jackpot';
import { getOperatorStyle } from './operatorStyles';

/** Carousel with the jackpots of each game provider (`operator`), and the total of all jackpots. */
export function JackpotsWidgets() {
  const { status } = useJackpotsGetData();
  // The total holds zeros before the first response, so the time of receipt is what tells
  // placeholders from real amounts.
  const isLoaded = useSelector(getJackpotsReceivedAt) > 0;
  const total = useSelector(getJackpotTotalSelector);
  // Groups without jackpots would give slides with a title alone. The filter stays outside the
  // selector because it makes a new array each time, which `useSelector` would take for a change.
  const groups = useSelector(getJackpotWidgetsSelector).filter(({ jackpots }) => jackpots.length);

  // Needs `isLoaded`, since before the response there are no groups yet and the block should show
  // its spinner.
  const isEmpty = isLoaded && !total && groups.length === 0;
  // A failed refetch after a successful load doesn't hide the block: the amounts received earlier
  // stay on screen.
  const hasFailed = !isLoaded && status === ERequestStatus.REJECTED;
  if (isEmpty || hasFailed) return null;
  return <JackpotsCarousel total={total} groups={groups} isLoaded={isLoaded} />;
}

interface JackpotsCarouselProps {
  /** Zeros until loaded. */
  total?: JackpotTotal;
  groups: JackpotWidgetGroup[];
  isLoaded: boolean;
}

/**
 * The inner carousels share one overscroll detector, whose callbacks step the outer carousel:
 * beyond the last jackpot to the next group, before the first jackpot to the previous one.
 */
function JackpotsCarousel({ total, groups, isLoaded }: JackpotsCarouselProps) {
  const { Jackpot: jackpotLabel } = useJackpotTranslationMessages();
  // Both carousels take this width, so a window 390 wide gives slides of 366.
  const width = useWindowDimensions().width - 24; // Without the page's padding and a margin of 4.
  const themed = useStylesTheme(getStylesTheme);

  // The callbacks below read this ref when they are called, so the detector can be created before
  // the carousel has mounted. It is kept in state because a new one on each render would lose the
  // count of repeated progress values.
  const outerCarousel = useRef<CarouselHandle>(null);
  // Dragging the inner carousel beyond its end moves the outer one.
  const [{ onProgressChange }] = useState(() =>
    callFuncOnSwiperOverscroll(
      () => outerCarousel.current?.next(),
      () => outerCarousel.current?.prev(),
    ),
  );

  // Autoplay stops at the last slide, so it starts only when visible.
  const [hasBeenVisible, setHasBeenVisible] = useState(false);
  // Once the block has been near, `undefined` replaces the callback, so there is nothing left to
  // call, and `autoPlay` stays on.
  const containerRef = useWhenNear(hasBeenVisible ? undefined : () => setHasBeenVisible(true));

  return (
    <View ref={containerRef} style={[stylesBase.block, themed.block]}>
      <Icon name="coin" size={52} color="brand-color-1-300" style={[stylesBase.coins, stylesBase.left]} />
      <Icon name="coin" size={52} color="brand-color-1-300" style={[stylesBase.coins, stylesBase.right]} />
      <Swiper
        carouselRef={outerCarousel}
        autoPlay={hasBeenVisible}
        width={width}
        height={TITLE_HEIGHT + INNER_HEIGHT}
        customPagination={<SwiperPagination style={stylesBase.dots} />}
      >
        {groups.map(({ operator, jackpots }) => (
          <Group key={operator} operator={operator}>
            <Swiper width={width} height={INNER_HEIGHT} onProgressChange={onProgressChange}>
              {jackpots.map(({ id, name, currency, amount, difference }, index) => (
                <SwiperSlide key={id} index={index} style={stylesBase.slide}>
                  <Jackpot
                    label={unescapeHtml(name)}
                    currency={currency}
                    currentValue={amount}
                    difference={difference}
                    operator={operator}
                  />
                </SwiperSlide>
              ))}
            </Swiper>
          </Group>
        ))}
        {total && (
          <Group key="total">
            <View style={[stylesBase.slide, stylesBase.total]}>
              {isLoaded ? (
                <Jackpot
                  label={jackpotLabel}
                  currency={total.currency}
                  currentValue={total.currentValue}
                  difference={total.difference}
                />
              ) : (
                <CardJackpot>
                  <Spinner size="m" />
                </CardJackpot>
              )}
            </View>
          </Group>
        )}
      </Swiper>
    </View>
  );
}

/**
 * Puts a title above a slide's content. The total passes no `operator` and so gets the default
 * style's title. A long title is shrunk to stay on one line, because the carousel's height
 * reserves just `TITLE_HEIGHT` for it.
 */
function Group({ operator, children }: { operator?: string; children: ReactNode }) {
  const { title, titleKind } = getOperatorStyle(operator);
  const messages = useJackpotTranslationMessages();
  return (
    <View>
      <Typography size="2xl" promo="card" align="center" kind={titleKind} numberOfLines={1} adjustsFontSizeToFit>
        {messages[title]}
      </Typography>
      {children}
    </View>
  );
}

/**
 * The outer carousel is as high as a title and an inner carousel together: 30 + 112 = 142.
 * `INNER_HEIGHT` must be declared before `stylesBase`, which reads it while the module loads.
 */
const TITLE_HEIGHT = 30;
const INNER_HEIGHT = 112;

/**
 * The paddings and the carousel take 16 + 142 + 4 = 162 of the maximum height of 232, and whatever
 * exceeds that maximum is clipped. The coins are positioned absolutely, so they take no space in
 * the layout, and the right one is mirrored.
 */
const stylesBase = StyleSheet.create({
  block: {
    maxHeight: 232,
    alignItems: 'center',
    marginBottom: 16,
    paddingTop: 16,
    paddingBottom: 4,
    borderRadius: 6,
    overflow: 'hidden',
  },
  coins: { position: 'absolute', top: 44 },
  left: { left: 32 },
  right: { right: 32, transform: [{ scaleX: -1 }] },
  dots: { marginTop: 0 },
  slide: { paddingHorizontal: 12 },
  total: { height: INNER_HEIGHT, justifyContent: 'center' },
});

const getStylesTheme = ({ colors }: Theme) => ({ block: { backgroundColor: colors['secondary-18'] } });
