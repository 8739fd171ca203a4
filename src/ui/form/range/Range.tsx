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
  /** The lower and the upper value at first, and again whenever they change. */
  defaultValues?: readonly number[];
  /** Gets the lower and the upper value once the thumbs rest. */
  onChange?: (values: number[]) => void;
  /** Shows the thumbs' values. */
  withLabel?: boolean;
  renderValue?: (value: number) => string;
  /** Reports every whole value from the lower to the upper one. */
  allBetweenMinMax?: boolean;
  /** The names of the steps. */
  items?: { index: number; text: string }[];
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

type Bounds = readonly [number, number];

interface Drag {
  /** Where the finger came down. */
  pageX: number;
  pageY: number;
  /** The value of the other thumb. */
  still: number;
  before: Bounds;
  now: Bounds;
}

const THUMB = 16;
const FIRST_MOVE = 4;
const dragOptions = { activeOffsetX: [-FIRST_MOVE, FIRST_MOVE], failOffsetY: [-10, 10] } as const;

const inOrder = (a: number, b: number): Bounds => (a <= b ? [a, b] : [b, a]);

/** A slider with two thumbs. A finger moves the one that is nearer, and may pull it past the other. */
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
  const limit = (value: number) => Math.min(max, Math.max(min, Math.round(value)));
  // One text, so that a new list of the same values changes nothing.
  const given = [defaultValues[0] ?? min, defaultValues.at(-1) ?? max].map(limit).join(' ');
  const [shown, setShown] = useSyncedState(given);
  const bounds = shown.split(' ').map(Number) as unknown as Bounds;

  const [width, setWidth] = useState(0);
  const drag = useRef<Drag>(undefined);

  const way = Math.max(0, width - THUMB);
  const positionOf = (value: number) => THUMB / 2 + (max > min ? ((value - min) / (max - min)) * way : 0);
  const valueAt = (x: number) => limit(min + (way ? ((x - THUMB / 2) / way) * (max - min) : 0));

  const show = (next: Bounds) => setShown(next.join(' '));
  const report = ([lower, upper]: Bounds) =>
    onChange?.(
      allBetweenMinMax ? Array.from({ length: upper - lower + 1 }, (_, index) => lower + index) : [lower, upper],
    );

  const grab = ({ nativeEvent: { locationX: x, pageX, pageY } }: GestureResponderEvent) => {
    const [lower, upper] = bounds;
    const isLower = Math.abs(x - positionOf(lower)) < Math.abs(x - positionOf(upper));
    drag.current = { pageX, pageY, still: isLower ? upper : lower, before: bounds, now: bounds };
  };
  const pullTo = (x: number) => {
    if (!drag.current) return;
    drag.current.now = inOrder(drag.current.still, valueAt(x));
    show(drag.current.now);
  };
  const letGo = () => {
    if (!drag.current) return;
    const { before, now } = drag.current;
    if (now.join() !== before.join()) report(now);
  };
  const lift = ({ nativeEvent: { locationX, pageX, pageY } }: GestureResponderEvent) => {
    if (!drag.current) return;
    const way = Math.max(Math.abs(pageX - drag.current.pageX), Math.abs(pageY - drag.current.pageY));
    // Else it has scrolled the page.
    if (way > FIRST_MOVE) return;
    pullTo(locationX);
    letGo();
  };

  const step = (thumb: 0 | 1, by: number) => {
    const [lower, upper] = bounds;
    const next: Bounds = thumb
      ? [lower, Math.max(lower, limit(upper + by))]
      : [Math.min(upper, limit(lower + by)), upper];
    show(next);
    report(next);
  };

  const positions = [positionOf(bounds[0]), positionOf(bounds[1])] as const;
  return (
    <View style={[stylesBase.range, style]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {withLabel && (
        <RangeLabels
          texts={[renderValue(bounds[0]), renderValue(bounds[1])]}
          positions={positions}
          trackWidth={width}
        />
      )}
      <DragArea options={dragOptions} onMove={(_, x) => pullTo(x)} onEnd={letGo} style={[stylesBase.area, sideways]}>
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderGrant={grab}
          onResponderRelease={lift}
        />
        <View style={[stylesBase.track, themed.track]}>
          <View style={[stylesBase.fill, themed.fill, { left: positions[0], width: positions[1] - positions[0] }]} />
        </View>
        {([0, 1] as const).map((thumb) => (
          <Thumb
            key={thumb}
            left={positions[thumb] - THUMB / 2}
            value={bounds[thumb]}
            min={min}
            max={max}
            text={items?.find(({ index }) => index === bounds[thumb])?.text ?? renderValue(bounds[thumb])}
            label={accessibilityLabel}
            onStep={(by) => step(thumb, by)}
          />
        ))}
      </DragArea>
      {items && <RangeItems items={items} bounds={bounds} />}
    </View>
  );
}

/** A browser scrolls the page only for a finger that moves up or down. */
const sideways = { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle;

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
