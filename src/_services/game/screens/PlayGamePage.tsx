import { useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useShowDialogAboutForgottenGifts } from '@/_services/gifts/hooks';
import { PushChat } from '@/_services/push-chat/PushChat';
import { getRealityCheckStatus } from '@/_services/responsible-gaming/selectors';
import { ERealityCheckState } from '@/_services/responsible-gaming/types';
import { returnFromGame } from '@/core/routing/gameExit';
import { history } from '@/core/routing/history';
import { ImageLazyLoader } from '@/ui/image';
import { useFullHeight } from '@/ui/scroll/ScrollContext';
import { BackHandler } from '@/ui/useBackHandler';
import { useMultiGamesIds, useOrientation, WithActiveTabContext } from '../panel';
import { Sidebar } from '../panel/Sidebar';
import { useGamePage } from '../panel/useGamePage';
import { getGameData } from '../selectors';
import { IframeGameLayout } from './IframeGameLayout';

/** Shows the game, with a sidebar for tournaments, the cashier and the player's account. */
export function PlayGamePage() {
  const [showTab, setShowTab] = useState(false);
  const { activeGames } = useMultiGamesIds();
  const { isLandscape } = useOrientation();
  const background = useSelector(getGameData)[activeGames[0] ?? '']?.background;
  const status = useSelector(getRealityCheckStatus);
  /** Whether a reality check has paused or ended the game, which is then dimmed. */
  const isStopped = status === ERealityCheckState.STOP || status === ERealityCheckState.EXIT;

  useFullHeight();
  useShowDialogAboutForgottenGifts();
  // Loads what the sidebar shows.
  useGamePage(activeGames);

  return (
    <View style={stylesBase.page}>
      <BackHandler onPress={goBack} />
      {background && <ImageLazyLoader src={{ uri: background }} style={stylesBase.cover} imgStyle={stylesBase.cover} />}
      <PushChat isGame />
      <View style={[stylesBase.box, isLandscape && stylesBase.landscape]}>
        <WithActiveTabContext>
          <Sidebar showTab={showTab} setShowTab={setShowTab} />
        </WithActiveTabContext>
        <IframeGameLayout isBlockInteraction={showTab} />
      </View>
      {isStopped && <View testID="veil" style={stylesBase.veil} />}
    </View>
  );
}

/**
 * Leads to the casino if a link has opened the game. A browser would leave the website through the game's own pages, which
 * start it again.
 */
const goBack = () => {
  // After a "back", the game's page stays until the next one has loaded.
  const isOpen = history.location.pathname.includes('/game-iframe/');
  return Platform.OS === 'web' && isOpen && (history.goBack() || returnFromGame());
};

const stylesBase = StyleSheet.create({
  // In browsers, two thumbs on a game must not zoom.
  page: { flex: 1, width: '100%', overflow: 'hidden', backgroundColor: '#C7D6C7', touchAction: 'none' } as ViewStyle,
  cover: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  box: { flex: 1, width: '100%' },
  landscape: { flexDirection: 'row' },
  veil: { ...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
