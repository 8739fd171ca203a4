import { type ReactNode, type Ref, type RefObject, useEffect, useState } from 'react';
import {
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ARROW, type Frame, MARGIN, placeTip, type TooltipPlacement } from './placeTip';

export interface TooltipSurfaceProps extends ViewProps {
  ref?: Ref<View>;
  anchor: RefObject<View | null>;
  visible: boolean;
  placement: TooltipPlacement;
  /** Of bubble and arrow. */
  color: string;
  /** A press anywhere but on the bubble, or the back button. */
  onClose: () => void;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A bubble with an arrow that points at its anchor, above everything else. */
export function TooltipSurface({ visible, onClose, ...rest }: TooltipSurfaceProps) {
  return (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={StyleSheet.absoluteFill} />
      <Bubble {...rest} />
    </Modal>
  );
}

function Bubble({
  ref,
  anchor,
  placement,
  color,
  style,
  contentStyle,
  children,
  ...rest
}: Omit<TooltipSurfaceProps, 'visible' | 'onClose'>) {
  const { width, height } = useWindowDimensions();
  const [frame, setFrame] = useState<Frame>();
  const [size, setSize] = useState<{ width: number; height: number }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a window of another size has the anchor elsewhere
  useEffect(() => {
    anchor.current?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
  }, [anchor, width, height]);

  const place = frame && size && placeTip(placement, frame, size, { width, height });
  return (
    <View
      {...rest}
      ref={ref}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[
        stylesBase.bubble,
        { maxWidth: width - 2 * MARGIN },
        // Moved, not laid out anew: a text breaks its lines after the room that is left beside it.
        place ? { transform: [{ translateX: place.x }, { translateY: place.y }] } : stylesBase.waiting,
        style,
      ]}
    >
      <View style={[stylesBase.content, { backgroundColor: color }, contentStyle]}>{children}</View>
      {place && <View style={[stylesBase.arrow, arrowStyles[place.side](place.arrow, color)]} />}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  bubble: { position: 'absolute', top: 0, left: 0 },
  waiting: { opacity: 0 },
  content: { paddingVertical: 8, borderRadius: 4 },
  arrow: { position: 'absolute', borderColor: 'transparent' },
});

const across = ARROW.width / 2;
const arrowStyles: Record<TooltipPlacement, (offset: number, color: string) => ViewStyle> = {
  top: (left, color) => ({
    left,
    bottom: -ARROW.length,
    borderLeftWidth: across,
    borderRightWidth: across,
    borderTopWidth: ARROW.length,
    borderTopColor: color,
  }),
  bottom: (left, color) => ({
    left,
    top: -ARROW.length,
    borderLeftWidth: across,
    borderRightWidth: across,
    borderBottomWidth: ARROW.length,
    borderBottomColor: color,
  }),
  left: (top, color) => ({
    top,
    right: -ARROW.length,
    borderTopWidth: across,
    borderBottomWidth: across,
    borderLeftWidth: ARROW.length,
    borderLeftColor: color,
  }),
  right: (top, color) => ({
    top,
    left: -ARROW.length,
    borderTopWidth: across,
    borderBottomWidth: across,
    borderRightWidth: ARROW.length,
    borderRightColor: color,
  }),
};
