import { StyleSheet, View } from 'react-native';
import { BannerSlider } from '@/_services/banner-slider/screens/BannerSlider';
import { useGamesPage } from '@/_services/games/hooks/useGamesPage';
import { EGameSections } from '@/_services/games/types';
import { RenderWidgets } from '../RenderWidgets';

/** Casino lobby. The server configures its widgets. */
export function CasinoHomePage() {
  const { isBanner, widgetsList } = useGamesPage(EGameSections.CASINO);
  return (
    <View style={stylesBase.page}>
      {isBanner && <BannerSlider category="casino_promo" />}
      {!!widgetsList?.length && <RenderWidgets widgetsList={widgetsList} />}
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { paddingTop: 8 } });
