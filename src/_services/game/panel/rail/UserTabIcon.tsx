/*
 * Watches two values, the slug of the player's status and the gifts counter, and gives each its
 * own loop animation. The flash takes precedence over the spin, both when one is started and when
 * `animatedIcon` is chosen. While neither runs, `animatedIcon` is false and `TabIcon` shows its
 * normal icon.
 */
import { Animated, Easing } from 'react-native';
import { useSelector } from 'react-redux';
import { useGiftsLabelCounter } from '@/_services/gifts/firstBundle';
import { getUserStatusesAction } from '@/_services/user/actions';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getUserStatusesStatusSelector, getUserStatusSelector } from '@/_services/user/selectors';
import { useFetch } from '@/core/queries/useFetch';
import { Icon } from '@/ui/icon';
import { EIframeGamePageSearchParams } from '../activeTab';
import { useOnChange } from '../useOnChange';
import { useRailMessages } from './messages';
import { TabIcon, type TabIconProps } from './TabIcon';
import { useLoopAnimation } from './useLoopAnimation';

/** Flashes when the player's VIP status changes, and shows a spinning gift when the number of their gifts changes. */
export function UserTabIcon(props: TabIconProps) {
  const isLogged = useUserIsLogged();
  const userStatus = useSelector(getUserStatusSelector);
  // Loads all VIP statuses, and which one the player has.
  useFetch(useSelector(getUserStatusesStatusSelector), isLogged ? getUserStatusesAction() : undefined);
  // Being a string, it stays equal when the same status is loaded again, where a new status object
  // would differ.
  const slug = userStatus?.status?.slug;
  // Its progress is used directly as the opacity, so the icon fades in once from transparent to
  // opaque within 400 ms.
  const flash = useLoopAnimation({ duration: 400 });
  const gifts = useGiftsLabelCounter();
  const spin = useLoopAnimation({ duration: 1400 });
  const { personal } = useRailMessages();

  // A running flash isn't restarted, and it would hide the spinning gift.
  useOnChange(slug, () => !flash.isRunning && flash.start());
  // A change of gifts during a flash is dropped, not queued. A change of status during a spin does
  // start the flash, which then covers the gift.
  useOnChange(gifts, () => !flash.isRunning && spin.start());

  // Two full turns forward in the first 700 ms and two back in the next 700, so the gift ends
  // upright.
  const rotate = spin.progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: ['0deg', '720deg', '0deg'],
    easing: Easing.ease,
  });

  return (
    <TabIcon
      {...props}
      tab={EIframeGamePageSearchParams.PERSONAL}
      icon="personal-info"
      label={personal}
      animatedIcon={
        flash.isRunning ? (
          <Animated.View style={{ opacity: flash.progress }}>
            <Icon name="games-month" size={24} color="success-500" />
          </Animated.View>
        ) : (
          spin.isRunning && (
            <Animated.View style={{ transform: [{ rotate }] }}>
              <Icon name="promo" size={24} color="success-500" />
            </Animated.View>
          )
        )
      }
    />
  );
}
