/*
 * Watches the current round of one contest in the store and runs a three-wave animation when that
 * round changes. The ref `last` carries the last known round from one check to the next, and
 * `isRunning` decides whether `TabIcon` gets the flag or falls back to its normal icon.
 */
import { useMemo, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { useSelector } from 'react-redux';
import { useEffectOn } from '@/core/useEffectOn';
import { Icon } from '@/ui/icon';
import { getContestsByGameSlugSelect } from '../../selectors';
import { EIframeGamePageSearchParams } from '../activeTab';
import { useMultiGamesIds } from '../useMultiGamesIds';
import { useRailMessages } from './messages';
import { TabIcon, type TabIconProps } from './TabIcon';
import { useLoopAnimation } from './useLoopAnimation';

/** Shows a waving flag when the next round of the game's contest starts. */
export function ContestTabIcon(props: TabIconProps) {
  // Only the first active game is watched, and below only the first of its contests.
  const [game = ''] = useMultiGamesIds().activeGames;
  const round = useSelector(useMemo(() => getContestsByGameSlugSelect(game), [game]))?.[0]?.currentRound;
  const last = useRef<{ game: string; round?: number }>({ game });
  const { progress, isRunning, start } = useLoopAnimation({ duration: 1200, times: 3 });
  const { contests } = useRailMessages();

  const checkRound = () => {
    const previous = last.current.game === game ? last.current.round : undefined;
    // Rounds 4, missing, 5 start the flag, because the gap keeps 4 as the previous round. The
    // first round seen for a game starts nothing, and neither does a switch to another game, whose
    // remembered round is ignored.
    if (round && previous && round !== previous && !isRunning) start();
    // After a change of currency or language, the contest is missing until it is refetched.
    last.current = { game, round: round || previous };
  };
  useEffectOn(checkRound, game, round);

  const interpolate = <Value extends string | number>(...outputRange: Value[]) =>
    progress.interpolate({
      inputRange: [0, 0.25, 0.5, 0.75, 1],
      outputRange: outputRange as number[],
      easing: Easing.inOut(Easing.ease),
    });
  // Both ranges end on the values they begin with, so the three waves join without a jump.
  const wave = {
    transform: [
      { rotate: interpolate('-35deg', '0deg', '35deg', '15deg', '-35deg') },
      { scaleX: interpolate(-1, -1, 1, 1, -1) },
    ],
  };
  return (
    <TabIcon
      {...props}
      tab={EIframeGamePageSearchParams.CONTEST}
      icon="contests"
      label={contests}
      animatedIcon={
        isRunning && (
          <Animated.View style={wave}>
            <Icon name="flag" size={24} color="success-500" />
          </Animated.View>
        )
      }
    />
  );
}
