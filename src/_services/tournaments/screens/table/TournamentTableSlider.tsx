import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Swiper, SwiperArrow, SwiperSlide } from '@/ui/swiper';
import { TournamentTable } from './TournamentTable';

const TABLE_HEIGHT = 608;

interface TournamentTableSliderProps {
  slug: string;
  leaderboardTypes?: string[];
  width?: number;
}

export function TournamentTableSlider({ slug, leaderboardTypes, width }: TournamentTableSliderProps) {
  const window = useWindowDimensions();
  if (!leaderboardTypes?.length) return null;
  const slideWidth = width ?? window.width - 16;
  return (
    <View style={stylesBase.slider}>
      <Swiper width={slideWidth} height={TABLE_HEIGHT} pagination dotsKind="sameSizeL">
        {leaderboardTypes.map((type, index) => (
          <SwiperSlide
            key={type}
            index={index}
            style={stylesBase.slide}
            leftArrow={index > 0 ? <SwiperArrow direction="left" style={stylesBase.arrow} /> : undefined}
            rightArrow={
              index < leaderboardTypes.length - 1 ? (
                <SwiperArrow direction="right" style={stylesBase.arrow} />
              ) : undefined
            }
          >
            <TournamentTable
              // Resets the selected page number when the round changes.
              key={slug}
              slug={slug}
              leaderboardType={type}
              style={{ width: slideWidth, minHeight: TABLE_HEIGHT }}
            />
          </SwiperSlide>
        ))}
      </Swiper>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  slider: { marginBottom: 16 },
  // Prizes of several lines make a table higher. The others grow with it.
  slide: { alignItems: 'stretch' },
  // The arrows are beside the title, so that they don't cover a row.
  arrow: { bottom: undefined, height: 48, zIndex: 1 },
});
