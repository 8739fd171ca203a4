import { type ReactNode, type Ref, type RefObject, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import type { Frame, Place, Size } from '@/ui/layers';
import { followFrame } from './followFrame';
import { Overlay } from './Overlay';

export const EDGE_MARGIN = 8;

export interface AnchoredOverlayProps<Position extends Place> extends Omit<ViewProps, 'children'> {
  ref?: Ref<View>;
  visible: boolean;
  anchor: RefObject<View | null>;
  /** Computes the box's position in the container of all layers. */
  getPosition: (anchor: Frame, box: Size, container: Size) => Position;
  onClose: () => void;
  /** Label for screen readers. */
  label?: string;
  /** The position is undefined until the box has been measured. */
  children: (position?: Position) => ReactNode;
}

/** A box above the page that stays next to its anchor. */
export function AnchoredOverlay<Position extends Place>({
  visible,
  onClose,
  label,
  ...box
}: AnchoredOverlayProps<Position>) {
  return (
    <Overlay visible={visible} onClose={onClose} label={label}>
      <Box {...box} />
    </Overlay>
  );
}

function Box<Position extends Place>({
  anchor,
  getPosition,
  style,
  children,
  ...rest
}: Omit<AnchoredOverlayProps<Position>, 'visible' | 'onClose' | 'label'>) {
  const window = useWindowDimensions();
  const [anchorLayout, setAnchorLayout] = useState<{ frame: Frame; container: Size }>();
  const [size, setSize] = useState<Size>();

  useEffect(() => followFrame(anchor.current, (frame, container) => setAnchorLayout({ frame, container })), [anchor]);

  const position = anchorLayout && size && getPosition(anchorLayout.frame, size, anchorLayout.container);
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[
        stylesBase.box,
        { maxWidth: (anchorLayout?.container ?? window).width - 2 * EDGE_MARGIN },
        // Positioned by a transform: with `left`, text would wrap at the container's right edge.
        position ? { transform: [{ translateX: position.x }, { translateY: position.y }] } : stylesBase.waiting,
        style,
      ]}
    >
      {children(position)}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0 },
  waiting: { opacity: 0 },
});

/** Limits a box's x or y so that the box stays inside its container. */
export const keepWithin = (start: number, length: number, containerLength: number) =>
  Math.max(Math.min(start, containerLength - length - EDGE_MARGIN), EDGE_MARGIN);
