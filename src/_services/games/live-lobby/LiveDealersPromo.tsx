/*
 * Shows the promoted tables as slides that are nearly as wide as the window. Both the placeholder
 * and the swiper take their height from the same calculation, which depends on the window's width
 * and the layout version.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LiveDealersCard } from '@/_services/games/cards/LiveDealersCard';
import { CardPlaceholder } from '@/_services/games/lobby/CardPlaceholder';
import type { LiveDealersPromoGame } from '@/_services/games/types';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { Swiper, SwiperPagination, SwiperSlide } from '@/ui/swiper';

/** The promoted tables, each with its film; before they are known, their place. */
export function LiveDealersPromo({ liveDealersPromo }: { liveDealersPromo?: LiveDealersPromoGame[] }) {
  // A window 416 wide gives slides 400 wide, which are 344 high with B2B1 and 400 high otherwise.
  const width = useWindowDimensions().width - 16;
  const isB2B1 = useSelector(getLayoutVersionSelector) === ELayoutVersion.B2B1;
  const height = isB2B1 ? width * 0.86 : width;
  // Only a missing list means that the tables aren't known yet. An empty array passes this check
  // and renders a swiper without slides.
  if (!liveDealersPromo) {
    return (
      <View style={{ height: height + DOTS_HEIGHT }}>
        <CardPlaceholder />
      </View>
    );
  }
  return (
    <View>
      <Swiper
        // A swiper grows but never shrinks, which it must when the phone is turned upright.
        key={width}
        width={width}
        height={height}
        customPagination={<SwiperPagination style={stylesBase.dots} />}
      >
        {liveDealersPromo.map((game, index) => (
          <SwiperSlide key={game.gid} index={index}>
            <LiveDealersCard game={game} isBig style={{ aspectRatio: isB2B1 ? 1.14 : 1 }} />
          </SwiperSlide>
        ))}
      </Swiper>
    </View>
  );
}

/**
 * Added to the placeholder's height to leave room for the pagination dots.
 */
const DOTS_HEIGHT = 24;

const stylesBase = StyleSheet.create({ dots: { marginTop: 0 } });
