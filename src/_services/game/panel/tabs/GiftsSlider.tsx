import { StyleSheet, View } from 'react-native';
import { Gift } from '@/_services/gifts/cards';
import type { Gift as GiftRecord } from '@/_services/gifts/types';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import { Swiper, SwiperSlide } from '@/ui/swiper';

export function GiftsSlider({ gifts }: { gifts: GiftRecord[] }) {
  if (!gifts.length) return null;
  return (
    <View style={stylesBase.box}>
      <Swiper width={150} height={300} pagination style={stylesBase.slides}>
        {gifts.map((gift, index) => (
          <SwiperSlide key={gift.id} index={index} style={stylesBase.slide}>
            <Gift gift={gift} style={stylesBase.gift} />
          </SwiperSlide>
        ))}
      </Swiper>
      <MovedItemsGuard ids={gifts.map(({ id }) => id)} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { maxWidth: 296, overflow: 'hidden' },
  /** Wider than a slide, so that the next gift is visible beside the current one. */
  slides: { width: 296 },
  /** Gives all gifts the same height. */
  slide: { alignItems: 'stretch' },
  gift: { marginRight: 6 },
});
