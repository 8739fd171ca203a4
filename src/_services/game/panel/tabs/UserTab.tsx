/*
 * Builds the tab with the player's status, progress towards bonuses and lotteries, the rebate, and
 * a switch between demo and real play. The blocks depend on store data: enabled services and the
 * player's permissions decide which of them appear. The switch works through the URL query, and
 * opening the demo also changes the game mode in the store.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GAME_KEYS } from '@/_services/games/play';
import { Rebate } from '@/_services/rebate/screens/Rebate';
import { Amount } from '@/_services/user/amount';
import { getUserAllowPresentsSelector, getUserStatusSelector } from '@/_services/user/selectors';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { usePickByLang } from '@/core/language/usePickByLang';
import { useQuery } from '@/core/routing/hooks';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { setGameMode } from '../../actions';
import { GameCurrencyChangerButton } from '../../currency/GameCurrencyChangerButton';
import { usePlayGamesTranslationMessages } from '../../messages';
import { getGameDataByGameSlugSelector } from '../../selectors';
import { EMultiGamesMode } from '../../types';
import { replaceQuery } from '../replaceQuery';
import { useIsDemo } from '../useIsDemo';
import { CurrentBonusProgress } from './CurrentBonusProgress';
import { CurrentUserLotteryProgress } from './CurrentUserLotteryProgress';
import { PanelProgress } from './PanelProgress';
import { TabCard } from './TabCard';

export function UserTab() {
  const messages = usePlayGamesTranslationMessages();
  const pick = usePickByLang();
  const status = useSelector(getUserStatusSelector);
  const hasLotteries = useSelector(getIsServiceEnabledSelector(EInitDataServices.LOTTERIES));
  const hasRebate = useSelector(getIsServiceEnabledSelector(EInitDataServices.REBATE));
  // Players who aren't allowed presents get no rebate either.
  const allowsPresents = useSelector(getUserAllowPresentsSelector);
  // `status` can be missing: `target` is then undefined and the progress bar is left out. An
  // amount beyond the target is capped below, so 120 of 100 is passed on as 100.
  const { amount = 0, target_amount: target, currency } = status ?? {};

  return (
    <TabCard>
      <View style={stylesBase.currency}>
        <GameCurrencyChangerButton showForce />
      </View>
      <Typography kind="primary-1-300">
        {`${messages.Status}:\u00a0`}
        <Typography kind="secondary-17">{pick(status?.status?.name)}</Typography>
      </Typography>
      {target !== undefined && (
        <PanelProgress
          label={messages.Status}
          max={target}
          current={Math.min(amount, target)}
          format={(value) => <Amount value={value} currency={currency} />}
        />
      )}
      {hasLotteries && <CurrentUserLotteryProgress />}
      <CurrentBonusProgress />
      {hasRebate && allowsPresents && <Rebate titleColor="primary-1-300" amountColor="secondary-17" />}
      <DemoSwitch />
    </TabCard>
  );
}

/**
 * Renders nothing unless the data of the first game has `demo`. The hooks all run before that
 * early return, because React needs the same hooks in each render.
 */
function DemoSwitch() {
  const { playDemo, playReal } = usePlayGamesTranslationMessages();
  const isDemo = useIsDemo();
  const { firstId, handleOpenDemo, handleOpenReal } = useUserTab();
  const hasDemo = useSelector(getGameDataByGameSlugSelector(firstId))?.demo;
  if (!hasDemo) return null;
  return (
    <View style={stylesBase.switch}>
      {/* With a key and `once`, the second tap of a double tap doesn't press the other button. */}
      {isDemo ? (
        <Button key="real" once kind="primary1" size="s" text={playReal} onPress={handleOpenReal} />
      ) : (
        <Button key="demo" once size="s" text={playDemo} onPress={handleOpenDemo} />
      )}
    </View>
  );
}

function useUserTab() {
  const dispatch = useDispatch();
  return {
    firstId: useQuery().get('gId0') ?? '',
    // The demo is played with one game alone. `slice(1)` keeps the first key, and the other games
    // leave the query in the same replacement that sets `demo`.
    handleOpenDemo: () => {
      replaceQuery((query) => {
        // Closes the other games.
        for (const key of GAME_KEYS.slice(1)) query.delete(key);
        query.set('demo', '1');
      });
      // The mode is held in the store apart from the query, so it has to be set here as well.
      dispatch(setGameMode(EMultiGamesMode.ONE_GAME));
    },
    // Removes `demo` and nothing else: the games that `handleOpenDemo` closed aren't restored, and
    // the game mode isn't set again.
    handleOpenReal: () => replaceQuery((query) => query.delete('demo')),
  };
}

/**
 * The currency button is taken out of the card's column, so it needs no row of its own; `zIndex`
 * keeps it above the content that follows.
 */
const stylesBase = StyleSheet.create({
  currency: { position: 'absolute', top: 12, right: 16, zIndex: 1 },
  switch: { alignItems: 'center' },
});
