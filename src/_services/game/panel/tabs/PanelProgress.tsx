/*
 * Draws a labeled progress bar for a panel tab, with `format` turning both the current and the
 * maximum number into what the player sees.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ProgressBar, type ProgressBarProps } from '@/ui/progress';
import { Typography } from '@/ui/typography';

interface PanelProgressProps extends Pick<ProgressBarProps, 'label' | 'max' | 'current' | 'color'> {
  format?: (value: number) => ReactNode;
}

/**
 * `rest` is spread first, so that the fixed props after it win. The top margin leaves room for the
 * bubble, and is dropped while `current` is 0 or missing.
 */
export function PanelProgress({ format = String, ...rest }: PanelProgressProps) {
  return (
    <ProgressBar
      {...rest}
      size="full"
      withTitles
      withMainTitle={false}
      // An empty list of milestones makes the bar show the current value in a bubble.
      list={[]}
      style={Boolean(rest.current) && stylesBase.underBubble}
      renderCurrentValue={(value) => (
        <Typography size="xs" kind="secondary-17">
          {format(value)}
        </Typography>
      )}
      renderMaxValue={(value) => <Typography size="xs">{format(value)}</Typography>}
    />
  );
}

const stylesBase = StyleSheet.create({
  underBubble: { marginTop: 24 },
});
