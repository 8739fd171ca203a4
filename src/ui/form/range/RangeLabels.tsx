/*
 * Places a badge with its value above each thumb. The badges are rendered first, report their
 * widths on layout, and are then placed again from these widths, the thumbs' positions and the
 * track's width.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useTextScale } from '@/ui/typography';
import { Label } from './Label';
import { placeLabels } from './placeLabels';

interface RangeLabelsProps {
  texts: readonly [string, string];
  /** Positions of the thumbs from the left. */
  positions: readonly [number, number];
  trackWidth: number;
}

/** The values above the thumbs. */
export function RangeLabels({ texts, positions, trackWidth }: RangeLabelsProps) {
  const [widths, setWidths] = useState<[number, number]>([0, 0]);
  // The badges are positioned absolutely and add no height, so the row reserves it, growing with
  // the text size.
  const height = LABEL_HEIGHT * useTextScale();
  const createLayoutHandler =
    (index: 0 | 1) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { width } = nativeEvent.layout;
      // Updates from the previous pair, since both badges may report before the next render, and
      // neither width may be lost.
      setWidths(([lower, upper]) => (index ? [lower, width] : [width, upper]));
    };
  const lefts = placeLabels(positions, widths, trackWidth);
  return (
    <View aria-hidden style={{ height }}>
      <Label value={texts[0]} onLayout={createLayoutHandler(0)} style={[stylesBase.label, { left: lefts[0] }]} />
      <Label value={texts[1]} onLayout={createLayoutHandler(1)} style={[stylesBase.label, { left: lefts[1] }]} />
    </View>
  );
}

const LABEL_HEIGHT = 18;

const stylesBase = StyleSheet.create({ label: { position: 'absolute', bottom: 0 } });
