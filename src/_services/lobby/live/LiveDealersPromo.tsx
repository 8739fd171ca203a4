import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LiveDealersCard } from '@/_services/games/cards/LiveDealersCard';
import { useCardRatio } from '@/_services/games/cards/useCardRatio';
import type { LiveDealersPromoGame } from '@/_services/games/types';
import { Swiper, SwiperPagination, SwiperSlide } from '@/ui/swiper';
import { CardPlaceholder } from '../CardPlaceholder';

/** Carousel of promoted tables with their videos. Shows a placeholder until `liveDealersPromo` is loaded. */
export function LiveDealersPromo({ liveDealersPromo }: { liveDealersPromo?: LiveDealersPromoGame[] }) {
  const width = Math.min(useWindowDimensions().width - 2 * PAGE_PADDING, MAX_WIDTH);
  const aspectRatio = useCardRatio({ isLd: true });
  const height = width / aspectRatio;
  if (!liveDealersPromo) {
    return (
      <View style={[stylesBase.block, { width, height: height + PAGINATION_HEIGHT }]}>
        <CardPlaceholder />
      </View>
    );
  }
  return (
    <View style={[stylesBase.block, { width }]}>
      <Swiper
        // Remounts after a change of orientation, since a mounted swiper can't shrink.
        key={width}
        width={width}
        height={height}
        customPagination={<SwiperPagination style={stylesBase.dots} />}
      >
        {liveDealersPromo.map((game, index) => (
          <SwiperSlide key={game.gid} index={index}>
            <LiveDealersCard game={game} isBig style={{ aspectRatio }} />
          </SwiperSlide>
        ))}
      </Swiper>
    </View>
  );
}

const PAGE_PADDING = 8;
const PAGINATION_HEIGHT = 24;
/** On a PC, a card as wide as the page would be higher than the screen. */
const MAX_WIDTH = 540;

const stylesBase = StyleSheet.create({ block: { alignSelf: 'center' }, dots: { marginTop: 0 } });
