/*
 * Draws a progress bar with optional labels, milestones and a bubble that points at the current
 * value. The current value and the maximum give one ratio from 0 to 1, which sets both the width
 * of the fill and the place of the bubble. The track, the fill, the children and the milestones
 * lie on top of each other in this order. The bubble needs the measured widths of the track and of
 * itself, so it stays invisible until both layouts have been reported.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type DimensionValue,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { IconName } from '@/ui/icon';
import { type ColorToken, useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { placeBubble } from './bubblePlace';
import { ProgressBarAchievementsItem } from './ProgressBarAchievementsItem';

/**
 * A milestone of 30 with a maximum of 120 sits at 25% of the bar. It counts as reached as soon as
 * `current` equals its value.
 */
export interface ProgressMilestone {
  /**
   * Also the React key, so it has to be unique within the list.
   */
  id: string | number;
  /** On the same scale as `current` and `max`. */
  value: number;
  icon?: IconName;
}

type RenderValue = (value: number) => ReactNode;

export interface ProgressBarProps {
  ref?: Ref<View>;
  /** Label for screen readers. */
  label: string;
  /**
   * With 0, the bar stays empty and no milestones are drawn, since both would need a division by
   * it.
   */
  max?: number;
  /**
   * May lie outside the range: the fill and the value for screen readers are limited, but the
   * bubble shows the number as given.
   */
  current?: number;
  /** Value of the label at the start. The bar itself always starts at 0. */
  min?: number;
  /** Shows labels for the start, the current value and the maximum. */
  withTitles?: boolean;
  /** Shows the line of labels above the bar. */
  withMainTitle?: boolean;
  /** Shows the labels of the start and the maximum above the bar instead of below. */
  isReverseTitles?: boolean;
  /** Makes the track as high as the fill, for numbered steps over it. */
  isNumeric?: boolean;
  /**
   * Replaces only the width of the fill. The bubble and the value for screen readers still follow
   * `current`.
   */
  progressWidth?: DimensionValue;
  size?: keyof (typeof widths)['default'];
  /**
   * Has an effect only in "mini" mode.
   */
  thickness?: keyof typeof heights;
  mode?: keyof typeof widths;
  color?: keyof typeof colorTokens;
  renderMinValue?: RenderValue;
  renderMaxValue?: RenderValue;
  renderCurrentValue?: RenderValue;
  /**
   * Even an empty list changes the look: the bubble replaces the label of the start, and the fill
   * becomes lower.
   */
  list?: ProgressMilestone[];
  style?: StyleProp<ViewStyle>;
  /** Rendered over the bar. */
  children?: ReactNode;
}

const widths = {
  default: { s: 90, m: 220, l: 380, full: '100%' },
  mini: { s: 65, m: 99, l: 120, full: '100%' },
} as const;

/** Heights of the bar in "mini" mode, by thickness. */
const heights = { m: { height: 4, borderRadius: 3 }, l: { height: 8, borderRadius: 4 } };

/**
 * `satisfies` checks that the values are colour tokens but keeps the exact keys, from which the
 * type of the `color` prop is made.
 */
const colorTokens = {
  primary: 'brand-color-2-500',
  fancy: 'brand-color-1-500',
  info: 'brand-color-3-500',
  danger: 'error-500',
  success: 'success-500',
} satisfies Record<string, ColorToken>;

const identity: RenderValue = (value) => value;

export function ProgressBar({
  ref,
  label,
  max = 0,
  current = 0,
  min = 0,
  withTitles = false,
  withMainTitle = true,
  isReverseTitles = false,
  isNumeric = false,
  progressWidth,
  size = 'm',
  thickness = 'm',
  mode = 'default',
  color = 'primary',
  renderMinValue = identity,
  renderMaxValue = identity,
  renderCurrentValue = identity,
  list,
  style,
  children,
}: ProgressBarProps) {
  const { colors } = useTheme();
  const [trackWidth, onTrackLayout] = useWidth();

  // 30 of 120 gives 0.25 and a fill of 25%. 150 of 120 is cut to 1 and a negative value to 0, so
  // the fill never leaves the track.
  const ratio = max ? Math.min(Math.max(current / max, 0), 1) : 0;
  const isMini = mode === 'mini';
  const minLabel = !list && <Label kind="primary-1-600">{renderMinValue(min)}</Label>;
  // A function, because the colour of this label depends on where it is placed.
  const renderMaxLabel = (kind: ColorToken) => <Label kind={kind}>{renderMaxValue(max)}</Label>;

  // The range for screen readers starts at 0 like the bar, whatever `min` says, since that is only
  // the text of a label.
  return (
    <View
      ref={ref}
      role="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={Math.min(Math.max(current, 0), max)}
      style={[{ width: widths[mode][size], maxWidth: '100%' }, style]}
    >
      {withTitles && withMainTitle && (
        <View style={stylesBase.titles}>
          {isReverseTitles && minLabel}
          <View style={stylesBase.currentTitle}>
            {current > min && current < max && <Label kind={colorTokens[color]}>{renderCurrentValue(current)}</Label>}
          </View>
          {isReverseTitles && renderMaxLabel(list ? 'primary-1-300' : 'primary-1-600')}
        </View>
      )}

      {list && current > 0 && (
        <Bubble trackWidth={trackWidth} ratio={ratio} color={colors[colorTokens[color]]}>
          {renderCurrentValue(current)}
        </Bubble>
      )}

      <View style={stylesBase.bar}>
        <View
          onLayout={onTrackLayout}
          style={[
            isMini ? heights[thickness] : stylesBase.track,
            !isMini && isNumeric && stylesBase.numericTrack,
            { backgroundColor: colors['primary-1-200'] },
          ]}
        />
        <View style={stylesBase.layer}>
          <View
            style={[
              isMini ? heights[thickness] : stylesBase.fill,
              list && stylesBase.fillWithList,
              { width: progressWidth ?? `${ratio * 100}%`, backgroundColor: colors[colorTokens[color]] },
            ]}
          />
        </View>
        {children && <View style={[stylesBase.layer, stylesBase.children]}>{children}</View>}
        {max !== 0 && list && (
          <View style={stylesBase.layer}>
            {list.map(({ id, value, icon }) => (
              <ProgressBarAchievementsItem
                key={id}
                offset={(value / max) * 100}
                icon={icon}
                isActive={current >= value}
              />
            ))}
          </View>
        )}
      </View>

      {withTitles && !isReverseTitles && (
        <View style={[stylesBase.titles, stylesBase.titlesBelow]}>
          {minLabel}
          <View style={stylesBase.maxLabel}>{renderMaxLabel('primary-1-600')}</View>
        </View>
      )}
    </View>
  );
}

function Label({ kind, children }: { kind: ColorToken; children: ReactNode }) {
  return (
    <Typography size="sm" kind={kind}>
      {children}
    </Typography>
  );
}

interface BubbleProps {
  trackWidth: number;
  ratio: number;
  color: string;
  children: ReactNode;
}

/**
 * The first render is transparent but takes part in the layout, as its width can't be measured
 * otherwise. Longer content changes the width, and the bubble is then placed again.
 */
function Bubble({ trackWidth, ratio, color, children }: BubbleProps) {
  const [width, onLayout] = useWidth();
  // `left` moves the whole bubble, and `arrow` shifts its tip sideways within it.
  const { left, arrow } = placeBubble(trackWidth, width, ratio);
  return (
    <View
      onLayout={onLayout}
      style={[stylesBase.bubble, { left, backgroundColor: color, opacity: trackWidth && width ? 1 : 0 }]}
    >
      <Typography size="sm" kind="secondary-17" numberOfLines={1}>
        {children}
      </Typography>
      <View style={[stylesBase.arrow, { borderTopColor: color, transform: [{ translateX: arrow }] }]} />
    </View>
  );
}

/**
 * Returns 0 until the first layout. Each call keeps its own width, one for the track and one for
 * the bubble, and reporting the same width again changes nothing.
 */
function useWidth() {
  const [width, setWidth] = useState(0);
  return [width, ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)] as const;
}

/**
 * The plain track takes up 2 + 2 × 7 = 16 in height, the numeric one 17 without margins, the same
 * as the fill. The fill lies in an absolute layer, so it adds no height to the bar and is centred
 * over the track.
 */
const stylesBase = StyleSheet.create({
  titles: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  currentTitle: { flex: 1, alignItems: 'center' },
  // Long amounts wrap instead of overlapping.
  titlesBelow: { flexWrap: 'wrap', rowGap: 0 },
  maxLabel: { marginLeft: 'auto' },

  bar: { width: '100%', justifyContent: 'center' },
  track: { height: 2, borderRadius: 20, marginVertical: 7 },
  numericTrack: { height: 17, marginVertical: 0 },
  fill: { height: 17, borderRadius: 20 },
  fillWithList: { height: 8 },
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  children: { flexDirection: 'row', alignItems: 'center' },

  bubble: {
    position: 'absolute',
    // Anchored at the bottom, so that it grows upwards with large text.
    bottom: '100%',
    marginBottom: 5,
    zIndex: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    alignItems: 'center',
  },
  arrow: {
    position: 'absolute',
    bottom: -6,
    borderTopWidth: 6,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
