/*
 * Offers a single button that leaves the game. `useExitToLobby` collects the route's game, the
 * login and the game's data while rendering, and the function it returns chooses the destination
 * only when the button is pressed.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getInitDataLiveDealersServiceSelector } from '@/core/init-data/selectors';
import { returnFromGame } from '@/core/routing/gameExit';
import { go } from '@/core/routing/history';
import { useRouteParams } from '@/core/routing/params';
import { Button } from '@/ui/button';
import { usePlayGamesTranslationMessages } from '../../messages';
import { getGameDataByGameSlugSelector } from '../../selectors';
import { getSEOGameDataSelectorById } from '../../seo/selectors';
import { TabCard } from './TabCard';

export function HomeTab() {
  const { exitToLobby } = usePlayGamesTranslationMessages();
  const exit = useExitToLobby();
  return (
    <TabCard style={stylesBase.card}>
      <Button once text={exitToLobby} onPress={exit} />
    </TabCard>
  );
}

/** Returns a function that goes back to the page on which the player opened the game, or to a lobby. */
function useExitToLobby() {
  const { gid = '' } = useRouteParams();
  const isLogged = useUserIsLogged();
  const seoRecord = useSelector(getSEOGameDataSelectorById(gid));
  const { section, subcategory } = useSelector(getGameDataByGameSlugSelector(gid)) ?? {};
  const liveDealers = useSelector(getInitDataLiveDealersServiceSelector);

  return () => {
    // Guests go to the game's own page if it has an SEO record. The current history entry is
    // replaced, so going back doesn't return here, and the id is encoded so that a character such
    // as a slash can't alter the path.
    if (!isLogged && seoRecord) return go(`/game/${encodeURIComponent(gid)}`, { replace: true });
    // A URL of `/live` with the subcategory `roulette` gives `/live/roulette`, and without a
    // subcategory just `/live`. Other sections, or a missing URL, pass undefined to
    // `returnFromGame`.
    const liveLobby = section === 'livedealers' ? liveDealers?.url : undefined;
    returnFromGame(liveLobby ? [liveLobby, subcategory].filter(Boolean).join('/') : undefined);
  };
}

// Centred vertically, since notices at the top would cover the button.
const stylesBase = StyleSheet.create({ card: { marginVertical: 'auto' } });
