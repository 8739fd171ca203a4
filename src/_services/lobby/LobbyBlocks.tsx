/*
 * Turns the server's list of widgets into rows. Promotions and games are drawn here from the data
 * passed in, and other names are looked up among the lobby's own widgets. Each widget has its own
 * Suspense boundary, so one whose code is still loading doesn't hold back the others. A failed
 * games request adds a retry block above the widgets as long as there are no games.
 */
import { type ReactNode, Suspense, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import type { JoinedPromoRows } from '@/_services/all-promo/types';
import { type CasinoGame, EGameSections, type LiveDealersGame } from '@/_services/games/types';
import { EWidgetsName } from '@/core/init-data/enums';
import type { GameCategory } from '@/core/init-data/records';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { PageWidget } from '@/core/system-layout/records';
import { type AsyncContentProps, LoadingFailed } from '@/ui/feedback';
import { HomepageGamesSlider } from './HomepageGamesSlider';
import { HomepageTournamentsSlider } from './lazyBlocks';
import { PROMO_HEIGHT } from './rowLayouts';

type Request = Pick<AsyncContentProps, 'status' | 'retry'>;

interface LobbyBlocksProps {
  widgetsList: PageWidget[];
  categories?: GameCategory[];
  /** Games by category. */
  rows: Record<string, (CasinoGame | LiveDealersGame)[]>;
  gamesRequest: Request;
  promoRows: JoinedPromoRows;
  promoRequest: Request;
  /** Widgets that only this lobby has, by name. */
  ownWidgets?: Partial<Record<string, ReactNode>>;
  /**
   * Rows by category slug, drawn in place of the usual games row.
   */
  ownRows?: Partial<Record<string, ReactNode>>;
}

/**
 * With five widgets, the first render has three of them, and a deferred render then adds the other
 * two.
 */
const FIRST_SCREENFUL = 3;

/** Renders a lobby's widgets in the server's order. */
export function LobbyBlocks({
  widgetsList,
  categories,
  rows,
  gamesRequest,
  promoRows,
  promoRequest,
  ownWidgets = {},
  ownRows = {},
}: LobbyBlocksProps) {
  // Counts categories, not games: a category with an empty list also means that an answer has
  // arrived.
  const hasGames = Object.keys(rows).length > 0;
  // Once there are rows, a repeated request keeps them on screen instead of going back to
  // placeholders.
  const isLoading =
    !hasGames && (gamesRequest.status === ERequestStatus.INIT || gamesRequest.status === ERequestStatus.PENDING);

  // A widget without settings is fine, since the defaults make all three values usable. A
  // promotion widget without a row falls through to the lobby's own widgets.
  const renderWidget = ({ name, settings: { section, category = '', row } = {} }: PageWidget) => {
    if (name === EWidgetsName.PROMO && row) {
      return (
        <HomepageTournamentsSlider row={row} promoList={promoRows[row as keyof JoinedPromoRows]} {...promoRequest} />
      );
    }
    if (name !== EWidgetsName.GAMES) return ownWidgets[name];
    // Tests for the key, not the value, so a lobby can also blank out a category by giving it
    // null.
    if (category in ownRows) return ownRows[category];

    const config = categories?.find(({ slug }) => slug === category);
    // The section arrives as plain data. Looking it up among the enum's values gives a typed
    // section, and an unknown one renders nothing, as does an unknown category.
    const type = Object.values(EGameSections).find((known) => known === section);
    return (
      config &&
      type && <HomepageGamesSlider config={config} type={type} gameList={rows[category]} isLoading={isLoading} />
    );
  };

  // The first render contains only the widgets that are visible without scrolling.
  const renderedWidgets = useDeferredValue(widgetsList, widgetsList.slice(0, FIRST_SCREENFUL));

  return (
    <>
      {!hasGames && gamesRequest.status === ERequestStatus.REJECTED && <LoadingFailed retry={gamesRequest.retry} />}
      {renderedWidgets.map((widget, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the server may send a widget twice
        <Suspense key={index} fallback={widget.name === EWidgetsName.PROMO && <View style={stylesBase.promo} />}>
          {renderWidget(widget)}
        </Suspense>
      ))}
    </>
  );
}

/**
 * Same height and margin as the loaded promotion block, so the rows below stay in place when its
 * code arrives.
 */
const stylesBase = StyleSheet.create({
  promo: { height: PROMO_HEIGHT, marginBottom: 16 },
});
