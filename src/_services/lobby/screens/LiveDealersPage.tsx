import { StyleSheet, View } from 'react-native';
import { BannerSlider } from '@/_services/banner-slider/screens/BannerSlider';
import { GamesSearch } from '@/_services/games/catalogue/GamesSearch';
import { useGamesPage } from '@/_services/games/hooks/useGamesPage';
import { EGameSections } from '@/_services/games/types';
import { RenderWidgets } from '../live/RenderWidgets';

/** Lobby of the live tables. Shows search results instead of its widgets during a search. */
export function LiveDealersPage() {
  const { isBanner, searchWord, widgetsList } = useGamesPage(EGameSections.LIVEDEALERS);
  return (
    <View style={stylesBase.page}>
      {isBanner && <BannerSlider category="ld_promo" />}
      {searchWord ? <GamesSearch reversed /> : !!widgetsList?.length && <RenderWidgets widgetsList={widgetsList} />}
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { paddingTop: 8 } });
