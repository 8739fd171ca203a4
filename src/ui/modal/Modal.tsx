import { type Ref, useContext, useRef, useState } from 'react';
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
import { useIgnoreAllPresses } from '@/platform/repeatedPress';
import { LayerContext, useFullScreenStyle, useTopLayer } from '@/ui/layers';
import { Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useTextScale } from '@/ui/typography';
import { ModalFade } from './ModalFade';
import { useShowModalShadow } from './useShowModalShadow';

export interface ModalProps extends ViewProps {
  ref?: Ref<View>;
  size?: 's' | 'm' | 'full';
  /** Called by a press outside the modal and by the back button. */
  onClose?: () => void;
  onBack?: () => void;
  /** Style of the dimmed backdrop. */
  style?: StyleProp<ViewStyle>;
  modalWrapStyles?: StyleProp<ViewStyle>;
  /** `maxHeight` has to be a number. */
  modalStyles?: StyleProp<ViewStyle>;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Below this height, the whole modal scrolls, since a fixed header would leave too little space. */
const MIN_HEIGHT_FOR_FIXED_HEADER = 460;

/**
 * The frame of all modals:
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
  const window = useWindowDimensions();
  const textScale = useTextScale();
  const { top, bottom } = useSafeAreaInsets();
  const overSystemBars = useFullScreenStyle();
  const keyboardHeight = useKeyboardHeight();
  const box = useRef<View>(null);
  const widths = { s: 328, m: window.width - 32, full: '100%' } as const;
  const { maxHeight: preferredMaxHeight = window.height - 100, ...boxStyle } = StyleSheet.flatten(modalStyles) ?? {};
  const availableHeight = window.height - top - bottom - keyboardHeight;
  // Grows with the phone's text size, so that the buttons of modals with a small `maxHeight` stay visible.
  const maxHeight = Math.min(Number(preferredMaxHeight) * textScale, availableHeight);
  const hasFixedHeader = availableHeight >= MIN_HEIGHT_FOR_FIXED_HEADER * textScale;

  const { shadowActive: isScrollable, handleScrollLayout, handleChildLayout } = useShowModalShadow();
  const [isAtEnd, setAtEnd] = useState(false);
  const handleScroll = ({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }: ScrollEvent) =>
    setAtEnd(Math.ceil(contentOffset.y + layoutMeasurement.height) >= Math.floor(contentSize.height));

  useTopLayer(box, onBack);
  useIgnoreAllPresses(useContext(LayerContext).isShown);

  return (
    <View {...rest} style={stylesBase.layer}>
      <Motion from={{ opacity: 0 }} to={{ opacity: 1 }} duration={150} style={stylesBase.layer}>
        {/* Hidden from screen readers and the keyboard, which can use the modal's buttons and "back". */}
        <Pressable
          aria-hidden
          tabIndex={-1}
          testID="backdrop"
          style={[overSystemBars, themed.backdrop, style]}
          onPress={onClose}
        />
        <View style={[stylesBase.wrap, modalWrapStyles, keyboardHeight > 0 && { paddingBottom: keyboardHeight }]}>
          <View style={[stylesBase.frame, { width: widths[size], maxHeight }]}>
            <ScrollView
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              style={stylesBase.scroll}
              onLayout={handleScrollLayout}
              scrollEventThrottle={16}
              onScroll={handleScroll}
            >
              <View
                ref={box}
                onLayout={handleChildLayout}
                role="dialog"
                aria-modal
                tabIndex={-1}
                style={[stylesBase.modal, themed.modal, hasFixedHeader && { maxHeight }, boxStyle]}
              >
                {children}
              </View>
            </ScrollView>
            {/* Black, since a fade in the modal's own colour would be invisible over its empty parts. */}
            {isScrollable && !isAtEnd && <ModalFade edge="bottom" color="#000000" />}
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
  modal: { borderRadius: 6, overflow: 'hidden', alignItems: 'center', justifyContent: 'flex-start' },
});

const getStylesTheme = ({ colors }: Theme) => ({
  backdrop: { backgroundColor: colors['secondary-14'] },
  modal: { backgroundColor: colors['secondary-4'] },
});
