import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getUserStatusesAction } from '@/_services/user/actions';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getUserStatusSelector } from '@/_services/user/selectors';
import { Icon } from '@/ui/icon';
import { EIframeGamePageSearchParams } from '../activeTab';
import { useRailMessages } from './messages';
import { TabIcon, type TabIconProps } from './TabIcon';
import { useMovement } from './useMovement';

/** Flashes when the player has reached another status. */
export function UserTabIcon(props: TabIconProps) {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  const current = useSelector(getUserStatusSelector);
  const slug = current?.status?.slug;
  const last = useRef<string>(undefined);
  const { progress, isMoving, move } = useMovement(400);
  const { personal } = useRailMessages();

  const isMissing = isLogged && !current;
  useEffect(() => {
    if (isMissing) dispatch(getUserStatusesAction());
  }, [isMissing, dispatch]);

  const see = useEffectEvent(() => {
    if (slug && last.current && slug !== last.current && !isMoving) move();
    last.current = slug ?? last.current;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another status counts
  useEffect(see, [slug]);

  return (
    <TabIcon
      {...props}
      tab={EIframeGamePageSearchParams.PERSONAL}
      icon="personal-info"
      label={personal}
      instead={
        isMoving && (
          <Animated.View style={{ opacity: progress }}>
            <Icon name="games-month" size={24} color="success-500" />
          </Animated.View>
        )
      }
    />
  );
}
