/*
 * Shows swipers in several set-ups: timed, looping, with arrows, narrower than their frame, and
 * over a long list. Each slide draws a Panel, whose index picks both its gradient and its default
 * number. Most swipers take their width from the window, while the long list uses a fixed item
 * width. The only state kept here is the index of the last pressed button, in the section with
 * arrows.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { Button } from '@/ui/button';
import { GradientBlock } from '@/ui/gradient';
import { Icon } from '@/ui/icon';
import { CustomPagination, Swiper, SwiperArrow, SwiperFlatList, SwiperSlide } from '@/ui/swiper';
import type { GradientToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';

const backgrounds: GradientToken[] = ['gradient-1', 'gradient-2', 'gradient-3', 'gradient-4', 'gradient-5'];
/**
 * Starts at 1, while Panel counts from 0, so the list passes item - 1: item 2000 becomes index
 * 1999 and is labelled 2000 again.
 */
const numbers = Array.from({ length: 2000 }, (_, index) => index + 1);

/**
 * The remainder repeats the five gradients: index 7 gives 7 % 5 = 2, so gradient-3. The number
 * appears only if there are no children.
 */
function Panel({ index, height = 120, children }: { index: number; height?: number; children?: ReactNode }) {
  return (
    <GradientBlock
      kind={backgrounds[index % backgrounds.length] ?? 'gradient-1'}
      style={[stylesBase.panel, { height }]}
    >
      {children ?? (
        <Typography size="3xl" promo="banner" kind="secondary-17">
          {index + 1}
        </Typography>
      )}
    </GradientBlock>
  );
}

export function SwipersPage() {
  // The gallery has a padding of 16 on each side.
  const width = useWindowDimensions().width - 32;
  // Undefined until the first press, so that no button starts as "Pressed". It holds a single
  // index, so a press on another slide turns the former button's text back.
  const [pressedIndex, setPressedIndex] = useState<number>();
  // The gradient names double as keys, which are unique up to a count of five. From the sixth
  // slide on, the key would be undefined.
  const renderSlides = (count: number, duration?: number) =>
    Array.from({ length: count }, (_, index) => (
      <SwiperSlide key={backgrounds[index]} index={index} duration={duration}>
        <Panel index={index} />
      </SwiperSlide>
    ));

  return (
    <>
      <Section title="Display time per slide, looped">
        <View testID="timed">
          <Swiper width={width} loop customPagination={<CustomPagination width={width} />}>
            {renderSlides(4, 3000)}
          </Swiper>
        </View>
      </Section>

      <Section title="Autoplay, looped">
        <View testID="auto">
          <Swiper width={width} loop autoPlay autoPlayInterval={1500} pagination dotsKind="sameSizeL">
            {renderSlides(3)}
          </Swiper>
        </View>
      </Section>

      <Section title="Arrows and automatic height">
        <View testID="arrows">
          <Swiper
            width={width}
            leftArrow={<SwiperArrow gradient />}
            rightArrow={<SwiperArrow gradient direction="right" />}
          >
            {[100, 160, 130].map((height, index) => (
              <SwiperSlide key={height} index={index}>
                <Panel index={index} height={height}>
                  <Button
                    kind="secondary2"
                    size="s"
                    text={pressedIndex === index ? 'Pressed' : `Slide ${index + 1}`}
                    onPress={() => setPressedIndex(index)}
                  />
                </Panel>
              </SwiperSlide>
            ))}
          </Swiper>
        </View>
      </Section>

      <Section title="Narrow slides in a wide frame">
        <Swiper width={150} style={{ width }} pagination>
          {renderSlides(5)}
        </Swiper>
      </Section>

      <Section title="2,000 items">
        <View testID="long-list" style={stylesBase.list}>
          <SwiperFlatList
            data={numbers}
            componentWidth={128}
            withArrowLeft
            withArrowRight
            leftArrowComponent={<Icon name="arrow-2" />}
            // The list mirrors it.
            rightArrowComponent={<Icon name="arrow-2" />}
            renderItem={({ item }) => (
              <View style={stylesBase.item}>
                <Panel index={item - 1} />
              </View>
            )}
          />
        </View>
      </Section>
    </>
  );
}

/**
 * An item's width includes its padding, so a panel in the list is 128 - 8 = 120 wide, equal to its
 * default height. Change the item's width together with the list's `componentWidth`.
 */
const stylesBase = StyleSheet.create({
  panel: { width: '100%', borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  list: { height: 120 },
  item: { width: 128, paddingRight: 8 },
});
