import { useMemo, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { useSelector } from 'react-redux';
import { useOnChange } from '@/core/useOnChange';
import { Icon } from '@/ui/icon';
import { getContestsByGameSlugSelect } from '../../selectors';
import { EIframeGamePageSearchParams } from '../activeTab';
import { useMultiGamesIds } from '../useMultiGamesIds';
import { useRailMessages } from './messages';
import { TabIcon, type TabIconProps } from './TabIcon';
import { useMovement } from './useMovement';

/** Waves a flag when the next round of the game's contest begins. */
export function ContestTabIcon(props: TabIconProps) {
  const [game = ''] = useMultiGamesIds().activeGames;
  const round = useSelector(useMemo(() => getContestsByGameSlugSelect(game), [game]))?.[0]?.currentRound;
  const last = useRef<{ game: string; round?: number }>({ game });
  const { progress, isMoving, move } = useMovement(1200, 3);
  const { contests } = useRailMessages();

  const see = () => {
    const known = last.current.game === game ? last.current.round : undefined;
    if (round && known && round !== known && !isMoving) move();
    last.current = { game, round: round || known };
  };
  useOnChange(see, game, round);

  const pose = <Value extends string | number>(...outputRange: Value[]) =>
    progress.interpolate({
      inputRange: [0, 0.25, 0.5, 0.75, 1],
      outputRange: outputRange as number[],
      easing: Easing.inOut(Easing.ease),
    });
  const wave = {
    transform: [{ rotate: pose('-35deg', '0deg', '35deg', '15deg', '-35deg') }, { scaleX: pose(-1, -1, 1, 1, -1) }],
  };
  return (
    <TabIcon
      {...props}
      tab={EIframeGamePageSearchParams.CONTEST}
      icon="contests"
      label={contests}
      instead={
        isMoving && (
          <Animated.View style={wave}>
            <Icon name="flag" size={24} color="success-500" />
          </Animated.View>
        )
      }
    />
  );
}
