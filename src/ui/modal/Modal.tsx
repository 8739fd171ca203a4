import { type Ref, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/platform/keyboard';
import { useFullScreenStyle, useTopLayer } from '@/ui/layers';
import { Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { ModalFade } from './ModalFade';
import { useShowModalShadow } from './useShowModalShadow';

export interface ModalProps extends ViewProps {
  ref?: Ref<View>;
  size?: 's' | 'm' | 'full';
  /** Asks for closing: without it only the modal system closes the window. */
  onClose?: () => void;
  /** The back button, where a press beside the window isn't to close it. */
  onBack?: () => void;
  /** Of the dimmed backdrop. */
  style?: StyleProp<ViewStyle>;
  /** Of the layer that centres the window. */
  modalWrapStyles?: StyleProp<ViewStyle>;
  /** Of the window itself. */
  modalStyles?: StyleProp<ViewStyle>;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** With less height, as on a phone that lies on its side, header and buttons would leave no room between them. */
const LOW = 460;

/**
 * The window of every modal. Where there is little height it scrolls as a whole:
 *
 *     <Modal onClose={close}>
 *       <ModalHeader onClose={close}>{title}</ModalHeader>
 *       <ModalContent>…</ModalContent>
 *       <ModalFooter>
 *         <ModalFooterItem><Button … /></ModalFooterItem>
 *       </ModalFooter>
 *     </Modal>
 */
export function Modal({
  size = 's',
  onClose,
  onBack = onClose,
  style,
  modalWrapStyles,
  modalStyles,
  children,
  ...rest
}: ModalProps) {
  const themed = useStylesTheme(getStylesTheme);
  const app = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const wholeScreen = useFullScreenStyle();
  const keyboard = useKeyboardHeight();
  const box = useRef<View>(null);
  const widths = { s: 328, m: app.width - 32, full: '100%' } as const;
  const { maxHeight: limit = app.height - 100, ...look } = StyleSheet.flatten(modalStyles) ?? {};
  const room = app.height - top - bottom - keyboard;
  const maxHeight = Math.min(Number(limit), room);

  const { shadowActive, handleScrollLayout, handleChildLayout } = useShowModalShadow();
  const [isAtEnd, setAtEnd] = useState(false);
  const follow = ({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }: ScrollEvent) =>
    setAtEnd(Math.ceil(contentOffset.y + layoutMeasurement.height) >= Math.floor(contentSize.height));

  useTopLayer(box, onBack);

  return (
    <View {...rest} style={stylesBase.layer}>
      <Motion from={{ opacity: 0 }} to={{ opacity: 1 }} duration={150} style={stylesBase.layer}>
        {/* Screen readers and the keyboard close the window by its own buttons and the back button. */}
        <Pressable
          aria-hidden
          tabIndex={-1}
          testID="backdrop"
          style={[wholeScreen, themed.backdrop, style]}
          onPress={onClose}
        />
        <View style={[stylesBase.wrap, modalWrapStyles, keyboard > 0 && { paddingBottom: keyboard }]}>
          <View style={[stylesBase.frame, { width: widths[size], maxHeight }]}>
            <ScrollView
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              style={stylesBase.scroll}
              onLayout={handleScrollLayout}
              scrollEventThrottle={16}
              onScroll={follow}
            >
              <View
                ref={box}
                onLayout={handleChildLayout}
                role="dialog"
                aria-modal
                tabIndex={-1}
                style={[stylesBase.window, themed.window, room >= LOW && { maxHeight }, look]}
              >
                {children}
              </View>
            </ScrollView>
            {shadowActive && !isAtEnd && (
              <ModalFade edge="bottom" ground={look.backgroundColor as string | undefined} />
            )}
          </View>
        </View>
      </Motion>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  wrap: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  frame: { minWidth: 200, maxWidth: '100%', flexShrink: 1, borderRadius: 6, overflow: 'hidden' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  window: { borderRadius: 6, overflow: 'hidden', alignItems: 'center', justifyContent: 'flex-start' },
});

const getStylesTheme = ({ colors }: Theme) => ({
  backdrop: { backgroundColor: colors['secondary-14'] },
  window: { backgroundColor: colors['secondary-4'] },
});
