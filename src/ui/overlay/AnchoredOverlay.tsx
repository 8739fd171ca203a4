import { type ReactNode, type Ref, type RefObject, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import type { Frame, Place, Size } from '@/ui/layers';
import { followFrame } from './followFrame';
import { Overlay } from './Overlay';

/** What an overlay's box keeps free at the edges of its room. */
export const EDGE = 8;

export interface AnchoredOverlayProps<Spot extends Place> extends Omit<ViewProps, 'children'> {
  ref?: Ref<View>;
  visible: boolean;
  anchor: RefObject<View | null>;
  /** Where the box stands in the room that layers have. */
  place: (anchor: Frame, box: Size, room: Size) => Spot;
  /** A press anywhere but on the box, or the back button. */
  onClose: () => void;
  /** For screen readers, where its first text doesn't say what it is. */
  name?: string;
  /** Drawn anew once the place is known. */
  children: (spot?: Spot) => ReactNode;
}

/** A box beside its anchor, above everything else. It follows the anchor. */
export function AnchoredOverlay<Spot extends Place>({ visible, onClose, name, ...box }: AnchoredOverlayProps<Spot>) {
  return (
    <Overlay visible={visible} onClose={onClose} name={name}>
      <Box {...box} />
    </Overlay>
  );
}

function Box<Spot extends Place>({
  anchor,
  place,
  style,
  children,
  ...rest
}: Omit<AnchoredOverlayProps<Spot>, 'visible' | 'onClose' | 'name'>) {
  const window = useWindowDimensions();
  const [seen, setSeen] = useState<{ frame: Frame; room: Size }>();
  const [size, setSize] = useState<Size>();

  useEffect(() => followFrame(anchor.current, (frame, room) => setSeen({ frame, room })), [anchor]);

  const spot = seen && size && place(seen.frame, size, seen.room);
  return (
    <View
      {...rest}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[
        stylesBase.box,
        { maxWidth: (seen?.room ?? window).width - 2 * EDGE },
        // Moved, not laid out anew: a text would break its lines after the room that is left beside it.
        spot ? { transform: [{ translateX: spot.x }, { translateY: spot.y }] } : stylesBase.waiting,
        style,
      ]}
    >
      {children(spot)}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { position: 'absolute', top: 0, left: 0 },
  waiting: { opacity: 0 },
});

/** Keeps a box of a length within its room. */
export const keepWithin = (wanted: number, length: number, room: number) =>
  Math.max(Math.min(wanted, room - length - EDGE), EDGE);
