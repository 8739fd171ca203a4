import { StyleSheet, View } from 'react-native';
import { Gift } from '@/_services/gifts/cards';
import type { Gift as GiftRecord } from '@/_services/gifts/types';
import { Swiper, SwiperSlide } from '@/ui/swiper';

/** The player's gifts, within reach of the game. */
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
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { maxWidth: 296, overflow: 'hidden' },
  /** Shows the next gift, too. */
  slides: { width: 296 },
  /** Gifts side by side are as high as each other. */
  slide: { alignItems: 'stretch' },
  // What a slide has beside the tile.
  gift: { marginRight: 6 },
});
