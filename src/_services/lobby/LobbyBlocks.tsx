import { type ReactNode, Suspense, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import type { JoinedPromoRows } from '@/_services/all-promo/types';
import type { CasinoGame, EGameSections, LiveDealersGame } from '@/_services/games/types';
import { EWidgetsName } from '@/core/init-data/enums';
import type { GameCategory } from '@/core/init-data/records';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { PageWidget } from '@/core/system-layout/records';
import { type LoadedProps, LoadingFailed } from '@/ui/feedback';
import { HomepageTournamentsSlider } from './furtherBlocks';
import { HomepageGamesSlider } from './HomepageGamesSlider';
import { PROMO_HEIGHT } from './looks';

type Request = Pick<LoadedProps, 'status' | 'retry'>;

interface LobbyBlocksProps {
  widgetsList: PageWidget[];
  categories?: GameCategory[];
  /** The games by category; those that are there stay while newer ones are on their way. */
  rows: Record<string, (CasinoGame | LiveDealersGame)[]>;
  games: Request;
  promoRows: JoinedPromoRows;
  promo: Request;
  /** What this lobby draws for other widgets. */
  own?: Partial<Record<string, ReactNode>>;
  /** What it draws for games widgets whose category isn't one of the server's. */
  ownRows?: Partial<Record<string, ReactNode>>;
}

const FIRST_SCREENFUL = 3;

/** The blocks of a lobby, in the order that the server gives. What this app doesn't know draws nothing. */
export function LobbyBlocks({
  widgetsList,
  categories,
  rows,
  games,
  promoRows,
  promo,
  own = {},
  ownRows = {},
}: LobbyBlocksProps) {
  const hasGames = Object.keys(rows).length > 0;
  const isLoading = !hasGames && (games.status === ERequestStatus.INIT || games.status === ERequestStatus.PENDING);

  const draw = ({ name, settings: { section, category = '', row } = {} }: PageWidget) => {
    if (name === EWidgetsName.PROMO && row) {
      return <HomepageTournamentsSlider promoList={promoRows[row as keyof JoinedPromoRows]} {...promo} />;
    }
    if (name !== EWidgetsName.GAMES) return own[name];
    if (category in ownRows) return ownRows[category];

    const config = categories?.find(({ slug }) => slug === category);
    return (
      config &&
      section && (
        <HomepageGamesSlider
          config={config}
          type={section as EGameSections}
          gameList={rows[category]}
          isLoading={isLoading}
        />
      )
    );
  };

  // The others follow once the first screenful shows.
  const shown = useDeferredValue(widgetsList, widgetsList.slice(0, FIRST_SCREENFUL));

  return (
    <>
      {!hasGames && games.status === ERequestStatus.REJECTED && <LoadingFailed retry={games.retry} />}
      {shown.map((widget, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may name a block twice
        <Suspense key={index} fallback={widget.name === EWidgetsName.PROMO && <View style={stylesBase.promo} />}>
          {draw(widget)}
        </Suspense>
      ))}
    </>
  );
}

const stylesBase = StyleSheet.create({
  // What stands below doesn't move when the row comes.
  promo: { height: PROMO_HEIGHT, marginBottom: 16 },
});
