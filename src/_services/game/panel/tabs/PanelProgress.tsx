import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { ProgressBar, type ProgressBarProps } from '@/ui/progress';
import { Typography } from '@/ui/typography';

interface PanelProgressProps extends Pick<ProgressBarProps, 'label' | 'max' | 'current' | 'color'> {
  /** How its numbers are written. */
  write?: (value: number) => ReactNode;
}

/** How far the player has come: the present value in a bubble, the target at the end. */
export function PanelProgress({ write = String, ...rest }: PanelProgressProps) {
  return (
    <ProgressBar
      {...rest}
      size="full"
      withTitles
      withMainTitle={false}
      list={[]}
      style={Boolean(rest.current) && stylesBase.underBubble}
      renderCurrentValue={(value) => (
        <Typography size="xs" kind="secondary-17">
          {write(value)}
        </Typography>
      )}
      renderMaxValue={(value) => <Typography size="xs">{write(value)}</Typography>}
    />
  );
}

const stylesBase = StyleSheet.create({
  /** The bubble would cover the line above. */
  underBubble: { marginTop: 24 },
});
