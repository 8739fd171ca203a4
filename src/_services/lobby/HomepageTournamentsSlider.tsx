/*
 * Shows the promotions of one lobby row as a carousel, below a wrapper that handles the request's
 * state. Slides have a fixed width on wide windows and fill narrow ones, and the slide index is
 * remembered in the history entry. For each promotion, the service behind its type is checked
 * first, and then the type picks the card.
 */
import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { JoinedPromo } from '@/_services/all-promo/types';
import { ContestCard } from '@/_services/contests/cards/ContestCard';
import { GameOfMonthCard } from '@/_services/games/cards/GameOfMonthCard';
import { LotteryCard } from '@/_services/lotteries/cards/LotteryCard';
import { WidgetCard } from '@/_services/promotions/cards/WidgetCard';
import { EAllPromoType } from '@/_services/promotions/enums';
import { TournamentCard } from '@/_services/tournaments/cards/TournamentCard';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { useHistoryMemory } from '@/core/routing/useHistoryState';
import { AsyncContent, type AsyncContentProps } from '@/ui/feedback';
import { Swiper, SwiperSlide } from '@/ui/swiper';
import { PROMO_HEIGHT } from './rowLayouts';

interface HomepageTournamentsSliderProps extends Pick<AsyncContentProps, 'status' | 'retry'> {
  row: string;
  promoList?: JoinedPromo[];
}

/** Carousel of promotions in a lobby. */
export function HomepageTournamentsSlider({ row, promoList, ...request }: HomepageTournamentsSliderProps) {
  // A missing list means nothing has arrived yet, while an empty list is a valid answer that shows
  // no carousel. That is why isBlank tests the list itself and not its length.
  return (
    <AsyncContent {...request} isBlank={!promoList} style={stylesBase.block}>
      {promoList?.length ? <PromoCards row={row} promoList={promoList} /> : null}
    </AsyncContent>
  );
}

/**
 * Separate from the wrapper, so that the stored index is read when there are slides to start from.
 */
function PromoCards({ row, promoList }: { row: string; promoList: JoinedPromo[] }) {
  const { width } = useWindowDimensions();
  const { restore, save } = useHistoryMemory<number>(`promotions ${row}`);
  const count = promoList.length;
  // Whether there is space for parts of the neighbouring slides.
  const hasNeighbours = width >= 1.5 * SLIDE_WIDTH;
  // Slides are 400 wide from a window width of 600 on, and as wide as the window below that. In a
  // window of 800, looping needs three promotions, since (3 - 1) * 400 = 800. Two promotions in a
  // window of 1000 make a carousel 800 wide, which the block centres.
  const slideWidth = hasNeighbours ? SLIDE_WIDTH : width;
  return (
    <View style={stylesBase.block}>
      <Swiper
        startIndex={restore()}
        onSnapToItem={save}
        width={slideWidth}
        height={SLIDE_HEIGHT}
        // Only loops if the window stays filled while a slide moves from one end to the other.
        loop={hasNeighbours && (count - 1) * slideWidth >= width}
        pagination
        dotsKind="sameSizeL"
        style={{ width: Math.min(count * slideWidth, width) }}
      >
        {promoList.map((promo, index) => (
          <SwiperSlide key={'customId' in promo ? promo.customId : promo.slug} index={index} style={stylesBase.slide}>
            <EnabledPromo promo={promo} />
          </SwiperSlide>
        ))}
      </Swiper>
    </View>
  );
}

/**
 * Types and services don't match one to one: widgets and games of the month both depend on the
 * promotions service. A new promotion type needs an entry here and a case in renderCard.
 */
const services = {
  [EAllPromoType.CONTEST]: EInitDataServices.CONTESTS,
  [EAllPromoType.TOURNAMENT]: EInitDataServices.TOURNAMENTS,
  [EAllPromoType.WIDGET]: EInitDataServices.PROMOTIONS,
  [EAllPromoType.LOTTERY]: EInitDataServices.LOTTERIES,
  [EAllPromoType.GAME_OF_MONTH]: EInitDataServices.PROMOTIONS,
};

/**
 * A component of its own, because the selector depends on the promotion and a hook can't be called
 * inside the map callback.
 */
function EnabledPromo({ promo }: { promo: JoinedPromo }) {
  const isEnabled = useSelector(getIsServiceEnabledSelector(services[promo.promo_type]));
  return isEnabled ? renderCard(promo) : null;
}

/**
 * There is no default case on purpose of type checking: with strict null checks, a type without a
 * case makes the function fail to compile, as it could then return undefined.
 */
function renderCard(promo: JoinedPromo): ReactElement {
  switch (promo.promo_type) {
    case EAllPromoType.CONTEST:
      return <ContestCard promo={promo} style={stylesBase.card} />;
    case EAllPromoType.TOURNAMENT:
      return <TournamentCard promo={promo} style={stylesBase.card} />;
    case EAllPromoType.WIDGET:
      return <WidgetCard promo={promo} style={stylesBase.card} />;
    case EAllPromoType.LOTTERY:
      return <LotteryCard promo={promo} style={stylesBase.card} />;
    case EAllPromoType.GAME_OF_MONTH:
      return <GameOfMonthCard games={promo.games_of_month} style={stylesBase.card} />;
  }
}

/**
 * The components above may use these constants because they read them while rendering, after the
 * module has run. The styles below read them at once, so they have to stay after them.
 */
const SLIDE_HEIGHT = 260;
const MAX_CARD_WIDTH = 384;
const GAP = 8;
/**
 * 384 + 2 * 8 = 400. The gaps are padding inside the slide, so a card can still reach its full
 * width.
 */
const SLIDE_WIDTH = MAX_CARD_WIDTH + 2 * GAP;

const stylesBase = StyleSheet.create({
  // Keeps the page from jumping after loading.
  block: { minHeight: PROMO_HEIGHT, alignItems: 'center', marginBottom: 16 },
  // In a column, so that all cards grow to the height of the tallest one.
  slide: { flexDirection: 'column', paddingHorizontal: GAP, paddingVertical: 2 },
  card: { width: '100%', maxWidth: MAX_CARD_WIDTH, flexGrow: 1 },
});
