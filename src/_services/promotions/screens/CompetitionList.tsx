/*
 * Lays out competitions of one kind: active ones as full-width cards below each other, then a
 * titled carousel for each other group that has entries. The caller supplies the groups and
 * `renderCard`, so the list needs nothing from a competition but its slug. `AsyncContent` gets the
 * request's state together with whether there is anything to show. Each carousel remembers its
 * slide in the history under its title.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useHistoryMemory } from '@/core/routing/useHistoryState';
import { AsyncContent, type AsyncContentProps } from '@/ui/feedback';
import { LongList } from '@/ui/scroll/LongList';
import { Swiper, SwiperSlide } from '@/ui/swiper';
import { Typography } from '@/ui/typography';

/**
 * Subtracted on both sides from the window's width to size the carousels.
 */
const CONTAINER_PADDING_HORIZONTAL = 8;
const CARD_HEIGHT = 260;

interface CompetitionListProps<Competition> {
  request: Pick<AsyncContentProps, 'status' | 'retry'>;
  /** Text for an empty list. */
  empty: string;
  active: Competition[];
  /**
   * Titles must differ within a page, since each one is both the React key of its carousel and the
   * name under which its slide is remembered.
   */
  others: [title: string, list: Competition[]][];
  /**
   * The style comes from the list and sets the card's width, so the card has to apply it to fill
   * its row or slide.
   */
  renderCard: (competition: Competition, style: StyleProp<ViewStyle>) => ReactElement;
}

export function CompetitionList<Competition extends { slug: string }>({
  request,
  empty,
  active,
  others,
  renderCard,
}: CompetitionListProps<Competition>) {
  // The content counts as blank only if there are no active competitions and every other group is
  // empty too. One entry in any group is enough to show the list.
  return (
    <AsyncContent {...request} isBlank={!active.length && others.every(([, list]) => !list.length)} empty={empty}>
      <View style={stylesBase.list}>
        <LongList name="competitions">
          {[
            ...active.map((competition) => (
              <View key={competition.slug}>{renderCard(competition, stylesBase.wide)}</View>
            )),
            ...others.map(
              ([title, list]) =>
                list.length > 0 && (
                  <CompetitionCarousel key={title} title={title} list={list} renderCard={renderCard} />
                ),
            ),
          ]}
        </LongList>
      </View>
    </AsyncContent>
  );
}

interface CompetitionCarouselProps<Competition> extends Pick<CompetitionListProps<Competition>, 'renderCard'> {
  title: string;
  list: Competition[];
}

function CompetitionCarousel<Competition extends { slug: string }>({
  title,
  list,
  renderCard,
}: CompetitionCarouselProps<Competition>) {
  // The swiper takes its width in points, not as a percentage: a window 390 wide gives 390 - 2 * 8
  // = 374. The hook recomputes it when the window changes, such as on rotation.
  const width = useWindowDimensions().width - 2 * CONTAINER_PADDING_HORIZONTAL;
  // The slide, which is restored when the player returns to the page.
  const { restore, save } = useHistoryMemory<number>(title);
  return (
    <View style={stylesBase.row}>
      <Typography role="heading" size="xl">{`${title}:`}</Typography>
      <Swiper
        startIndex={restore()}
        onSnapToItem={save}
        width={width}
        height={CARD_HEIGHT}
        pagination
        dotsKind="sameSizeL"
      >
        {list.map((competition, index) => (
          <SwiperSlide key={competition.slug} index={index}>
            {renderCard(competition, stylesBase.wide)}
          </SwiperSlide>
        ))}
      </Swiper>
    </View>
  );
}

/**
 * `wide` makes a card fill its parent, which is the list's row for active competitions and the
 * slide in a carousel.
 */
const stylesBase = StyleSheet.create({
  list: { gap: 16, paddingVertical: 8 },
  wide: { width: '100%' },
  row: { gap: 8 },
});
