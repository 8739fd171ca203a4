import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Loaded, type LoadedProps } from '@/ui/feedback';
import { Swiper, SwiperSlide } from '@/ui/swiper';
import { Typography } from '@/ui/typography';

/** The layout keeps so much free beside every page. */
const CONTAINER_PADDING_HORIZONTAL = 8;

interface CompetitionListProps<Competition> {
  request: Pick<LoadedProps, 'status' | 'retry'>;
  /** Of all states. */
  size: number;
  /** Says that there is none. */
  empty: string;
  active: Competition[];
  /** Each with its heading. */
  others: [title: string, list: Competition[]][];
  draw: (promo: Competition, style: StyleProp<ViewStyle>) => ReactElement;
}

/** All competitions of a kind: those that run one below the other, the others in a row for each state. */
export function CompetitionList<Competition extends { slug: string }>({
  request,
  size,
  empty,
  active,
  others,
  draw,
}: CompetitionListProps<Competition>) {
  const width = useWindowDimensions().width - 2 * CONTAINER_PADDING_HORIZONTAL;
  return (
    <Loaded {...request} isEmpty={size === 0} empty={empty}>
      <View style={stylesBase.list}>
        {active.map((promo) => (
          <View key={promo.slug}>{draw(promo, stylesBase.wide)}</View>
        ))}
        {others.map(
          ([title, list]) =>
            list.length > 0 && (
              <View key={title} style={stylesBase.row}>
                <Typography role="heading" size="xl">{`${title}:`}</Typography>
                <Swiper width={width} height={HEIGHT} pagination dotsKind="sameSizeL">
                  {list.map((promo, index) => (
                    <SwiperSlide key={promo.slug} index={index}>
                      {draw(promo, stylesBase.wide)}
                    </SwiperSlide>
                  ))}
                </Swiper>
              </View>
            ),
        )}
      </View>
    </Loaded>
  );
}

const HEIGHT = 260;

const stylesBase = StyleSheet.create({
  list: { gap: 16, paddingVertical: 8 },
  wide: { width: '100%' },
  row: { gap: 8 },
});
