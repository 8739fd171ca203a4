/*
 * Loads the casino's games for the main page and turns the server's widgets into rows of games.
 * One request fills all rows, so one status decides between the preloader, the failure notice and
 * the rows. Each widget is then matched to a category by its slug, which also picks the games.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getGamesForMain } from '@/_services/games/actions';
import { useGamesTranslationMessages } from '@/_services/games/messages';
import { getCasinoGamesForMainBySelector, getCasinoGamesForMainStatusSelector } from '@/_services/games/selectors';
import { EGameSections } from '@/_services/games/types';
import { EWidgetsName } from '@/core/init-data/enums';
import { getInitDataCasinoGameCategoriesSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';
import type { PageWidget } from '@/core/system-layout/types';
import { Button } from '@/ui/button';
import { Preloader } from '@/ui/feedback';
import { Typography } from '@/ui/typography';
import { HomepageGamesSliderB2B1 } from './HomepageGamesSliderB2B1';

/** The casino lobby's blocks, in the order that the server gives. */
export function RenderWidgets({ widgetsList }: { widgetsList: PageWidget[] }) {
  const dispatch = useDispatch();
  const status = useSelector(getCasinoGamesForMainStatusSelector);
  // The factory runs once per mounted component, so the selector stays the same between renders
  // and can keep its memoized result.
  const rows = useSelector(useMemo(getCasinoGamesForMainBySelector, []));
  const categories = useSelector(getInitDataCasinoGameCategoriesSelector);

  // Used for the first load and for the retry button alike.
  const loadGames = () => dispatch(getGamesForMain(EGameSections.CASINO));
  useAsk(status, loadGames);

  if (status === ERequestStatus.REJECTED) return <LoadingFailed onRetry={loadGames} />;
  // Covers both the time before the request and the time while it runs, so a retry replaces the
  // notice with the preloader.
  if (status !== ERequestStatus.FULFILLED) return <Preloader style={stylesBase.notice} />;

  return widgetsList.map(({ name, settings }) => {
    const config = categories?.find(({ slug }) => slug === settings?.category);
    // Skips widgets of other kinds, those without a section, and those whose category isn't in the
    // init data. The order of the remaining ones doesn't change.
    if (name !== EWidgetsName.GAMES || !settings?.section || !config) return null;
    // A category without loaded games passes `undefined`, for which the slider renders nothing.
    return <HomepageGamesSliderB2B1 key={config.slug} config={config} gameList={rows[config.slug]} />;
  });
}

function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const { loadingFailed, tryAgain } = useGamesTranslationMessages();
  return (
    <View style={stylesBase.notice}>
      <Typography align="center">{loadingFailed}</Typography>
      <Button kind="primary1" text={tryAgain} onPress={onRetry} />
    </View>
  );
}

/**
 * Shared by the preloader and the notice, so the block keeps its minimum height when one replaces
 * the other.
 */
const stylesBase = StyleSheet.create({
  notice: { minHeight: 216, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
