import { Platform } from 'react-native';
import { call, put, select } from 'typed-redux-saga';
import { EGameDataErrorCode, type GameData, playGame, setGameDataByGameSlug } from '@/_services/games/play';
import { startRealityCheckTimer } from '@/_services/responsible-gaming/actions';
import { getRealityCheckPeriod, getRealityCheckStatus } from '@/_services/responsible-gaming/selectors';
import { ERealityCheckState } from '@/_services/responsible-gaming/types';
import {
  getFreezed,
  getLoggedUserCurrency,
  getUserBonusBalance,
  getUserGameCurrencySelector,
} from '@/_services/user/selectors';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { getMediaSettings } from '@/core/media/selectors';
import { returnFromGame } from '@/core/routing/gameExit';
import { go } from '@/core/routing/history';
import { context } from '@/core/saga/context';
import { ESystemModalNames, sagaSystemModal } from '@/system/modals/system/modals';
import { clearGameDataByGameSlug, type getGameDataByGameSlug, setGameBalanceBySession } from '../actions';
import { NotAllowedPlayDemoException } from '../exceptions';
import { parseGameDataByGameSlug } from '../parsers';
import { bonusNotice } from './gameErrors';

export function* getGameDataByGameSlugSaga({ slug, demo }: ReturnType<typeof getGameDataByGameSlug>) {
  // Unmounts the game, so that its previous session takes no bets after a switch to the demo or another currency.
  yield* put(clearGameDataByGameSlug(slug));
  // The modal only informs the player: the game starts all the same.
  if (yield* select(getFreezed)) yield* put(sagaSystemModal(ESystemModalNames.userFrozenModal));

  const { Game } = yield* context('API');
  const chosenCurrency = yield* select(getLoggedUserCurrency);
  const gameCurrency = yield* select(getUserGameCurrencySelector);
  const isMobile = yield* select(getIsMobileSelector);
  const response = yield* call(() =>
    Game.getGameDataByGameSlug({ chosenCurrency, gameCurrency, isMobile, slug, demo }),
  );
  const { mediaUrl, layoutVersion, sportUrl } = yield* select(getMediaSettings);
  const data = yield* call(() => parseGameDataByGameSlug(response, mediaUrl, layoutVersion, sportUrl));
  // All open games share this period, so a demo without one mustn't clear it.
  if (demo) data.rcPeriod ||= yield* select(getRealityCheckPeriod);

  if (yield* isForbiddenByBonus(data)) {
    // `replace`, so that the back button doesn't start the game again.
    go(isMobile && data.category ? `/games/${data.category}` : '/', { replace: true });
    yield* put(bonusNotice);
    return;
  }
  // Links and the sign-in open every game here. On phones that works, but a browser would show an error in the iframe.
  if (Platform.OS === 'web' && isMobile && !demo && response.game.is_iframe_allowed === false) {
    returnFromGame();
    yield* put(playGame({ gid: slug, is_iframe_allowed: false }));
    return;
  }
  yield* put(setGameDataByGameSlug(slug, data));
  // Thrown after the data is stored, because the info page shows it.
  if (!response.game_url) throw new NotAllowedPlayDemoException();
  // The timer doesn't restart while the player still has to answer a reality check.
  const isStopped = (yield* select(getRealityCheckStatus)) === ERealityCheckState.STOP;
  if (data.rcFirst && !isStopped) yield* put(startRealityCheckTimer(data.rcFirst));
  // Starts to track the net position of the session, as UK rules require.
  if (data.ukgc) yield* put(setGameBalanceBySession(data.session));
}

function* isForbiddenByBonus({ allowedWithBonus, errorCode }: GameData) {
  const checksFreeGames = yield* select(getIsFeatureFlagEnableSelector(EFeatureFlags.UK_T355_FREEGAMES_CHECK));
  return (
    ((yield* select(getUserBonusBalance)) > 0 && !allowedWithBonus) ||
    (checksFreeGames && errorCode === EGameDataErrorCode.GAME_NOT_ALLOWED_WITH_FREEGAMES) ||
    errorCode === EGameDataErrorCode.GAME_NOT_ALLOWED_WITH_CASH_BONUS
  );
}
