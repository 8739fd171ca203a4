import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CasinoCard } from '@/_services/games/cards/CasinoCard';
import type { CasinoGame } from '@/_services/games/types';
import { Swiper, SwiperArrow, SwiperSlide } from '@/ui/swiper';
import { Tabs, TabTile } from '@/ui/tabs';
import { GamesSliderTitle } from './GamesSliderTitle';
import { SideTitledRow } from './SideTitledRow';

interface SwitchValue {
  /** Of the tab. */
  label?: string;
  list: CasinoGame[];
  /** Makes the copy of a game that its card shows. */
  gameModifier: (game: CasinoGame) => CasinoGame;
}

/** A row of casino games whose tabs switch between its lists. */
export function MainSliderWithSwitcher({ values, sliderTitle }: { values: SwitchValue[]; sliderTitle: string }) {
  const [selected, setSelected] = useState(() =>
    Math.max(
      values.findIndex(({ list }) => list.length),
      0,
    ),
  );
  const shown = values[selected];
  if (!shown) return null;

  return (
    <SideTitledRow
      height={HEIGHT}
      side={
        <GamesSliderTitle
          title={sliderTitle}
          isActive={selected === 1}
          element={
            <Tabs kind="primary" style={stylesBase.tabs}>
              {values.map(({ label }, index) => (
                <TabTile
                  // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
                  key={index}
                  index={index}
                  size="s"
                  kind="primary"
                  text={label}
                  active={index === selected}
                  onChange={setSelected}
                />
              ))}
            </Tabs>
          }
        />
      }
    >
      <Swiper
        // Another list begins at its first game.
        key={selected}
        width={WIDTH}
        height={HEIGHT}
        style={stylesBase.swiper}
        rightArrow={<SwiperArrow gradient direction="right" iconStyle={stylesBase.hidden} />}
      >
        {shown.list.map((game, index) => (
          <SwiperSlide key={game.gid} index={index} style={stylesBase.slide}>
            <CasinoCard game={shown.gameModifier(game)} />
          </SwiperSlide>
        ))}
      </Swiper>
    </SideTitledRow>
  );
}

const WIDTH = 192;
const HEIGHT = 216;

const stylesBase = StyleSheet.create({
  tabs: { width: 82 },
  // The first card stands where those of the rows around it do.
  swiper: { width: '100%', marginLeft: -4 },
  slide: { paddingHorizontal: 4 },
  hidden: { opacity: 0 },
});
