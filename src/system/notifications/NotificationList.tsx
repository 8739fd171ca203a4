import { type ReactNode, useContext, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIsPlaying } from '@/core/routing/hooks';
import { Context } from '@/core/routing/mobileHeader';
import { useReturnFocus } from '@/platform/focusRecovery';
import { useVisibleTop } from '@/platform/keyboard';
import { ignoreRepeatedPress, PressGuard } from '@/platform/repeatedPress';
import { ErrorCatcher } from '@/ui/feedback';
import { layerStack } from '@/ui/layers/layerStack';
import { DragArea, Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { getModals } from '../modals/selectors';
import { endNotification, hideNotification } from './actions';
import { NotificationFactory } from './NotificationFactory';
import { getNotifications } from './selectors';

/** Shows one notification at a time, above everything else. */
export function NotificationList() {
  const dispatch = useDispatch();
  const [first] = useSelector(getNotifications);
  const position = usePosition();
  const marginTop = useVisibleTop();
  // Each notification gets a new key, so that it slides in even after one with the same id.
  const [{ current, key }, setCurrent] = useState({ current: first, key: 0 });
  if (first !== current) setCurrent({ current: first, key: key + 1 });
  if (!first) return null;

  const { id, status, settings } = first;
  return (
    <View
      // In browsers, the notification's role "alert" announces it.
      aria-live={Platform.OS === 'web' ? undefined : 'assertive'}
      style={[stylesBase.layer, position, { marginTop }]}
      pointerEvents="box-none"
    >
      <Toast key={key} id={id}>
        <ErrorCatcher onRenderError={() => dispatch(endNotification())}>
          <NotificationFactory id={id} status={status} settings={settings} />
        </ErrorCatcher>
      </Toast>
    </View>
  );
}

/**
 * Keeps the notification clear of a game's icon bar, the header's back button and the button that closes a guide. A modal
 * covers the back button, and has its own buttons below the header.
 */
function usePosition() {
  const isPlaying = useIsPlaying();
  const { width, height } = useWindowDimensions();
  const hasGuide = useSyncExternalStore(layerStack.subscribe, isGuideShown);
  const hasModal = useSelector(getModals).length > 0;
  const { back } = useContext(Context).mobileHeader;
  if (hasGuide || (back && !hasModal)) return { top: BAR_SIZE };
  return isPlaying && (width > height ? { left: BAR_SIZE } : { top: BAR_SIZE });
}

const isGuideShown = () => layerStack.get().some(({ staysOnTop, isShown }) => staysOnTop && isShown);

const BAR_SIZE = 56;

/** Distance, in points, and speed, in points per ms, at which a dragged notification is closed. */
const CLOSE_DISTANCE = 90;
const CLOSE_SPEED = 0.5;

const dragOptions = { activeOffsetX: [-8, 8] } as const;

function Toast({ id, children }: { id: string; children: ReactNode }) {
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const themed = useStylesTheme(getStylesTheme);
  const [offset, setOffset] = useState(0);
  const toast = useRef<View>(null);
  useReturnFocus(toast);
  const wasPressed = useRef(false);
  const rememberPress = () => {
    wasPressed.current = true;
    return false;
  };
  // If a press has closed the notification, the second tap of a double tap shouldn't press what was under it.
  useLayoutEffect(() => () => void (wasPressed.current && ignoreRepeatedPress()), []);

  const endDrag = (speed: number) => {
    if (Math.abs(offset) > CLOSE_DISTANCE || Math.abs(speed) > CLOSE_SPEED) dispatch(hideNotification(id));
    else setOffset(0);
  };
  return (
    <Motion
      from={{ opacity: 0, translateY: -32 }}
      to={{ opacity: 1, translateY: 0 }}
      duration={180}
      onStartShouldSetResponderCapture={rememberPress}
    >
      <DragArea
        ref={toast}
        options={dragOptions}
        onMove={setOffset}
        onEnd={endDrag}
        style={[
          stylesBase.toast,
          themed,
          { transform: [{ translateX: offset }], opacity: 1 - Math.abs(offset) / width },
        ]}
      >
        {children}
        {/* The notification may slide in under a finger that is about to press something else. */}
        <PressGuard />
      </DragArea>
    </Motion>
  );
}

const stylesBase = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, padding: 8, paddingBottom: 0, zIndex: 11 },
  // Keeps browsers from scrolling sideways and selecting text during the drag.
  toast: { borderRadius: 6, touchAction: 'pan-y pinch-zoom', userSelect: 'none' } as ViewStyle,
});

// An opaque background: the notifications' own colours are transparent.
const getStylesTheme = ({ colors, shadows }: Theme) => ({
  backgroundColor: colors['secondary-1'],
  ...shadows['shadow-1'],
});
