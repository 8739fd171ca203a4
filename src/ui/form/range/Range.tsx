import { useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useFollowedState } from '@/ui/useFollowedState';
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

/** A finger that may yet scroll the page, until it has moved sideways. */
interface Drag {
  startX: number;
  startPageX: number;
  startPageY: number;
  before: Bounds;
  /** The value of the other thumb. */
  still: number;
  isSideways: boolean;
}

const THUMB = 16;
const FIRST_MOVE = 4;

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
  const [shown, setShown] = useFollowedState(given);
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

  const grab = ({ nativeEvent: { locationX, pageX, pageY } }: GestureResponderEvent) => {
    const [lower, upper] = bounds;
    const isLower = Math.abs(locationX - positionOf(lower)) < Math.abs(locationX - positionOf(upper));
    drag.current = {
      startX: locationX,
      startPageX: pageX,
      startPageY: pageY,
      before: bounds,
      still: isLower ? upper : lower,
      isSideways: false,
    };
  };
  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent, isEnd = false) => {
    if (!drag.current) return;
    const { startX, startPageX, startPageY, before, still } = drag.current;
    const [moved, movedDown] = [pageX - startPageX, Math.abs(pageY - startPageY)];
    drag.current.isSideways ||= Math.abs(moved) > Math.max(FIRST_MOVE, movedDown);
    const isTap = isEnd && movedDown <= FIRST_MOVE;
    if (!drag.current.isSideways && !isTap) return;

    const next = inOrder(still, valueAt(startX + moved));
    show(next);
    if (isEnd && next.join() !== before.join()) report(next);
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
      <View
        style={[stylesBase.area, sideways]}
        onStartShouldSetResponder={() => true}
        onResponderGrant={grab}
        onResponderMove={(event) => follow(event)}
        onResponderRelease={(event) => follow(event, true)}
        onResponderTerminationRequest={() => !drag.current?.isSideways}
        // The page was scrolled instead.
        onResponderTerminate={() => drag.current && show(drag.current.before)}
      >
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
      </View>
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
