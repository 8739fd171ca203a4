/*
 * Renders a slider for a lower and an upper integer, and turns touches, key presses and screen
 * reader steps into new bounds. A touch first stores its start in a ref, which later moves and the
 * release read and update; without it they do nothing. Moves only change the displayed bounds, and
 * `onChange` follows when the drag or tap ends. Steps from a thumb skip the ref, and set and
 * report the bounds at once.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DragArea } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useSyncedState } from '@/ui/useSyncedState';
import { RangeItems } from './RangeItems';
import { RangeLabels } from './RangeLabels';
import { Thumb } from './Thumb';

export interface RangeProps {
  min: number;
  max: number;
  /** The first number is the lower value, the last one the upper value. */
  defaultValues?: readonly number[];
  /**
   * Not called while a finger moves. A drag or tap that ends on its initial bounds isn't reported
   * either.
   */
  onChange?: (values: number[]) => void;
  /** Shows the values above the thumbs. */
  withLabel?: boolean;
  /**
   * Formats the labels, and the spoken text of a value that has no entry in `items`.
   */
  renderValue?: (value: number) => string;
  /** Passes all integers from the lower to the upper value to `onChange`. */
  allBetweenMinMax?: boolean;
  /** `index` is the value that `text` names. */
  items?: { index: number; text: string }[];
  /**
   * Both thumbs get this same label.
   */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Lower value first. The fill's width and the list of integers for `onChange` rely on this order.
 */
type Bounds = readonly [number, number];

/**
 * State of one touch. `bounds` is kept here as well as in the state, so that the end of a drag
 * reads the latest move even if no render has happened since.
 */
interface Drag {
  pageX: number;
  pageY: number;
  /** Value of the thumb that isn't moved. */
  otherValue: number;
  initialBounds: Bounds;
  bounds: Bounds;
}

/**
 * Must equal the width in the styles of `Thumb`, or the thumbs are no longer centred on their
 * positions.
 */
const THUMB_SIZE = 16;
const DRAG_THRESHOLD = 4;
/** Distance that a finger may drift during a tap. Up to here, browsers may report no movement. */
const TAP_DRIFT = 15;
const dragOptions = { activeOffsetX: [-DRAG_THRESHOLD, DRAG_THRESHOLD], failOffsetY: [-10, 10] } as const;

const toBounds = (a: number, b: number): Bounds => (a <= b ? [a, b] : [b, a]);

/** A slider with two thumbs. */
export function Range({
  min,
  max,
  defaultValues = [],
  onChange,
  withLabel = false,
  renderValue = String,
  allBetweenMinMax = false,
  items,
  accessibilityLabel,
  style,
}: RangeProps) {
  const themed = useStylesTheme(getStylesTheme);
  const clamp = (value: number) => Math.min(max, Math.max(min, Math.round(value)));
  // Joined to a string, since `useSyncedState` would reset the bounds for every new array.
  const joinedDefaults = [defaultValues[0] ?? min, defaultValues.at(-1) ?? max].map(clamp).join(' ');
  const [joinedBounds, setJoinedBounds] = useSyncedState(joinedDefaults);
  // Turns the joined text back into numbers: "2 5" becomes [2, 5].
  const bounds = joinedBounds.split(' ').map(Number) as unknown as Bounds;

  // Stays 0 until the first layout. Until then both thumbs share one position.
  const [width, setWidth] = useState(0);
  const drag = useRef<Drag>(undefined);

  // The thumbs' centres stay half a thumb away from both ends, so they travel the width less one
  // thumb.
  const trackLength = Math.max(0, width - THUMB_SIZE);
  // Centre of the thumb for a value. With a width of 216 and a range from 0 to 10, the track
  // length is 200 and the value 3 lies at 8 + 0.3 * 200 = 68. The check of `max > min` avoids a
  // division by zero.
  const getPosition = (value: number) => THUMB_SIZE / 2 + (max > min ? ((value - min) / (max - min)) * trackLength : 0);
  // Inverse of `getPosition`, rounded to an integer: in the same example, x = 75 gives 3.35, so 3.
  // Touches beyond the ends give `min` or `max`.
  const getValueAt = (x: number) => clamp(min + (trackLength ? ((x - THUMB_SIZE / 2) / trackLength) * (max - min) : 0));

  const setBounds = (next: Bounds) => setJoinedBounds(next.join(' '));
  // With `allBetweenMinMax`, the bounds [2, 5] are passed as [2, 3, 4, 5].
  const reportBounds = ([lower, upper]: Bounds) =>
    onChange?.(
      allBetweenMinMax ? Array.from({ length: upper - lower + 1 }, (_, index) => lower + index) : [lower, upper],
    );

  const startDrag = ({ nativeEvent: { locationX: x, pageX, pageY } }: GestureResponderEvent) => {
    const [lower, upper] = bounds;
    // At equal distance the upper thumb is chosen. If both thumbs are at 4, a drag to the left
    // still works, since `toBounds` sorts the values: moving to 2 gives [2, 4].
    const isLower = Math.abs(x - getPosition(lower)) < Math.abs(x - getPosition(upper));
    drag.current = { pageX, pageY, otherValue: isLower ? upper : lower, initialBounds: bounds, bounds };
  };
  const moveTo = (x: number) => {
    if (!drag.current) return;
    // A thumb may be dragged past the other one. With the other value at 5, dragging from 2 to 8
    // gives [5, 8].
    drag.current.bounds = toBounds(drag.current.otherValue, getValueAt(x));
    setBounds(drag.current.bounds);
  };
  const endDrag = () => {
    if (!drag.current) return;
    const { initialBounds, bounds } = drag.current;
    // Compared as text, because the arrays are different objects even when their numbers are
    // equal.
    if (bounds.join() !== initialBounds.join()) reportBounds(bounds);
  };
  const handleTap = ({ nativeEvent: { locationX, pageX, pageY } }: GestureResponderEvent) => {
    if (!drag.current) return;
    // Page coordinates of the start and the release, taking the larger of the horizontal and
    // vertical distance.
    const distance = Math.max(Math.abs(pageX - drag.current.pageX), Math.abs(pageY - drag.current.pageY));
    if (distance > TAP_DRIFT) return;
    moveTo(locationX);
    endDrag();
  };

  // Unlike a drag, a step stops at the other thumb: from [3, 5], moving the lower one by 10 gives
  // [5, 5].
  const moveThumb = (thumb: 0 | 1, by: number) => {
    const [lower, upper] = bounds;
    const next: Bounds =
      thumb === 0 ? [Math.min(upper, clamp(lower + by)), upper] : [lower, Math.max(lower, clamp(upper + by))];
    setBounds(next);
    reportBounds(next);
  };

  const positions = [getPosition(bounds[0]), getPosition(bounds[1])] as const;
  return (
    <View style={[stylesBase.range, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {withLabel && (
        <RangeLabels
          texts={[renderValue(bounds[0]), renderValue(bounds[1])]}
          positions={positions}
          trackWidth={width}
        />
      )}
      <DragArea
        options={dragOptions}
        onMove={(_, x) => moveTo(x)}
        onEnd={endDrag}
        style={[stylesBase.area, verticalScrollOnly]}
      >
        {/* Selects the thumb nearest to a touch, and handles taps. */}
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderGrant={startDrag}
          onResponderRelease={handleTap}
        />
        <View style={[stylesBase.track, themed.track]}>
          <View style={[stylesBase.fill, themed.fill, { left: positions[0], width: positions[1] - positions[0] }]} />
        </View>
        {([0, 1] as const).map((thumb) => (
          <Thumb
            key={thumb}
            left={positions[thumb] - THUMB_SIZE / 2}
            value={bounds[thumb]}
            min={min}
            max={max}
            text={items?.find(({ index }) => index === bounds[thumb])?.text ?? renderValue(bounds[thumb])}
            label={accessibilityLabel}
            onStep={(by) => moveThumb(thumb, by)}
          />
        ))}
      </DragArea>
      {items && <RangeItems items={items} bounds={bounds} />}
    </View>
  );
}

/** In browsers, vertical gestures scroll the page, two fingers zoom, and all others move the slider. */
const verticalScrollOnly = { touchAction: 'pan-y pinch-zoom', userSelect: 'none' } as ViewStyle;

/**
 * The track ignores touches, as the thumbs do, so they reach the layer behind, and `locationX` is
 * measured from that layer's left edge.
 */
const stylesBase = StyleSheet.create({
  range: { width: '100%' },
  area: { height: 44, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, pointerEvents: 'none' },
  fill: { position: 'absolute', height: 4, borderRadius: 2 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  track: { backgroundColor: colors['primary-1-200'] },
  fill: { backgroundColor: colors['brand-color-2-500'] },
});
