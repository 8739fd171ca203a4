import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gift } from '@/_services/gifts/cards';
import type { Gift as GiftRecord } from '@/_services/gifts/types';
import { Swiper, SwiperContext, SwiperSlide } from '@/ui/swiper';

/** Only the gifts within this distance of the current one are rendered: hundreds of them would block the game. */
const RENDERED_DISTANCE = 12;

/** Slider with the player's gifts. */
export function GiftsSlider({ gifts }: { gifts: GiftRecord[] }) {
  if (!gifts.length) return null;
  return (
    <View style={stylesBase.box}>
      <Swiper width={150} height={300} pagination style={stylesBase.slides}>
        {gifts.map((gift, index) => (
          <GiftSlide key={gift.id} gift={gift} index={index} />
        ))}
      </Swiper>
    </View>
  );
}

function GiftSlide({ gift, index }: { gift: GiftRecord; index: number }) {
  const { activeSlide } = useContext(SwiperContext);
  return (
    <SwiperSlide index={index} style={stylesBase.slide}>
      {Math.abs(index - activeSlide) <= RENDERED_DISTANCE && <Gift gift={gift} style={stylesBase.gift} />}
    </SwiperSlide>
  );
}

const stylesBase = StyleSheet.create({
  box: { maxWidth: 296, overflow: 'hidden' },
  /** Wider than a slide, so that the next gift is visible beside the current one. */
  slides: { width: 296 },
  /** Gives all gifts the same height. */
  slide: { alignItems: 'stretch' },
  // Space between two gifts.
  gift: { marginRight: 6 },
});
