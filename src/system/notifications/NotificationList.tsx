import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useIsPlaying } from '@/core/routing/hooks';
import { useFocusRestore } from '@/platform/focusRecovery';
import { Guard } from '@/ui/feedback';
import { DragArea, Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { hideNotification } from './actions';
import { NotificationFactory } from './NotificationFactory';
import { getNotifications } from './selectors';

/** Draws the first notification above everything else; the others wait for their turn. */
export function NotificationList() {
  const dispatch = useDispatch();
  const [first] = useSelector(getNotifications);
  const place = usePlace();
  // Another one of the same id comes in afresh as well.
  const [{ shown, turn }, setTurn] = useState({ shown: first, turn: 0 });
  if (first !== shown) setTurn({ shown: first, turn: turn + 1 });
  if (!first) return null;

  const { id, status, settings } = first;
  return (
    <View style={[stylesBase.layer, place]} pointerEvents="box-none">
      <Toast key={turn} id={id}>
        <Guard onFailure={() => dispatch(hideNotification(id))}>
          <NotificationFactory id={id} status={status} settings={settings} />
        </Guard>
      </Toast>
    </View>
  );
}

/** Beside a game there is a rail of icons, and in it the way out: across the top, or on the left of a turned phone. */
function usePlace() {
  const isPlaying = useIsPlaying();
  const { width, height } = useWindowDimensions();
  return isPlaying && (width > height ? { left: RAIL } : { top: RAIL });
}

const RAIL = 56;

/** From here on a toast that is pushed aside goes, or when it is thrown faster than so many points a millisecond. */
const FAR = 90;
const FAST = 0.5;

const dragOptions = { activeOffsetX: [-8, 8] } as const;

/** Comes in from above, and can be pushed away to either side. */
function Toast({ id, children }: { id: string; children: ReactNode }) {
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const themed = useStylesTheme(getStylesTheme);
  const [offset, setOffset] = useState(0);
  const toast = useRef<View>(null);
  useFocusRestore(toast);

  const letGo = (speed: number) => {
    if (Math.abs(offset) > FAR || Math.abs(speed) > FAST) dispatch(hideNotification(id));
    else setOffset(0);
  };
  return (
    <Motion from={{ opacity: 0, translateY: -32 }} to={{}} duration={180}>
      <DragArea
        ref={toast}
        options={dragOptions}
        onMove={setOffset}
        onEnd={letGo}
        style={[
          stylesBase.toast,
          themed,
          { transform: [{ translateX: offset }], opacity: 1 - Math.abs(offset) / width },
        ]}
      >
        {children}
      </DragArea>
    </Motion>
  );
}

const stylesBase = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, padding: 8, paddingBottom: 0, zIndex: 11 },
  // In a browser the page must not take the finger over.
  toast: { borderRadius: 6, touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
});

// The toasts' own colours let the page through, which makes their texts hard to read.
const getStylesTheme = ({ colors, shadows }: Theme) => ({
  backgroundColor: colors['secondary-1'],
  ...shadows['shadow-1'],
});
