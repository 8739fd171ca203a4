import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ProgressBar, type ProgressBarProps } from '@/ui/progress';
import { Typography } from '@/ui/typography';

interface PanelProgressProps extends Pick<ProgressBarProps, 'label' | 'max' | 'current' | 'color'> {
  /** Formats the current and the maximum value. */
  format?: (value: number) => ReactNode;
}

/** Progress bar with the current value in a bubble and the maximum at the end. */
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
  /** Space for the bubble, which a value of 0 doesn't have. */
  underBubble: { marginTop: 24 },
});
