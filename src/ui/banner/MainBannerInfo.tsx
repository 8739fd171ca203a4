import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Countdown, type CountdownProps } from '@/ui/countdown';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography, textShadow } from '@/ui/typography';

export interface MainBannerInfoProps {
  descriptionName?: string;
  /** The prize. */
  descriptionTitle?: ReactNode;
  descriptionSubtitle?: string;
  countdownTitle?: string;
  /** End of the countdown, as a timestamp in ms. */
  countdownTotalTime?: number;
  countdownOnComplete?: () => void;
  /** Remaining time from which the countdown turns red, in ms. */
  countdownIsExpired?: number;
  countdownSize?: CountdownProps['size'];
  counterDaysLabel?: string;
  counterHoursLabel?: string;
  counterMinutesLabel?: string;
  counterSecondsLabel?: string;
  /** Shows the completed texts at the end. */
  countdownWithComplete?: boolean;
  completedTitle?: string;
  completedSubtitle?: ReactElement;
}

/** A promotion's prize beside its countdown. */
export function MainBannerInfo({
  descriptionName = '',
  descriptionTitle = '',
  descriptionSubtitle = '',
  countdownTitle = '',
  countdownTotalTime = 5000,
  countdownOnComplete,
  countdownIsExpired = 300_000,
  countdownSize = 'sm',
  counterDaysLabel = 'd',
  counterHoursLabel = 'h',
  counterMinutesLabel = 'm',
  counterSecondsLabel = 's',
  countdownWithComplete = true,
  completedTitle = 'Finished',
  completedSubtitle,
}: MainBannerInfoProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={stylesBase.row}>
      <View style={stylesBase.description}>
        {!!descriptionName && <SmallLine text={descriptionName} />}
        {isValidElement(descriptionTitle)
          ? descriptionTitle
          : !!descriptionTitle && (
              <Typography size="2xl" strong align="center" kind="secondary-13" numberOfLines={1}>
                {descriptionTitle}
              </Typography>
            )}
        {!!descriptionSubtitle && <SmallLine text={descriptionSubtitle} />}
      </View>
      <View style={[stylesBase.divider, themed.divider]} />
      <View style={stylesBase.countdown}>
        <Countdown
          // A completed countdown doesn't restart, so the key mounts a new one for each end time.
          key={countdownTotalTime}
          totalTime={countdownTotalTime}
          title={countdownTitle}
          isExpired={countdownIsExpired}
          onComplete={countdownOnComplete}
          size={countdownSize}
          daysLabel={counterDaysLabel}
          hoursLabel={counterHoursLabel}
          minutesLabel={counterMinutesLabel}
          secondsLabel={counterSecondsLabel}
          withComplete={countdownWithComplete}
          completedText={
            <View style={stylesBase.completed}>
              <Typography
                size="lg"
                strong
                align="center"
                transforms="uppercase"
                kind="brand-color-2-500"
                style={textShadow}
              >
                {completedTitle}
              </Typography>
              {completedSubtitle}
            </View>
          }
        />
      </View>
    </View>
  );
}

const SmallLine = ({ text }: { text: string }) => (
  <Typography size="sm" align="center" kind="secondary-13" numberOfLines={2} style={stylesBase.smallLine}>
    {text}
  </Typography>
);

const stylesBase = StyleSheet.create({
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  description: { flexShrink: 1, maxWidth: 182, alignItems: 'center', paddingHorizontal: 8 },
  smallLine: { opacity: 0.8 },
  divider: { width: 1, height: '80%', opacity: 0.5 },
  // On small phones a long title wraps before the prize beside it is cut.
  countdown: { flexShrink: 50, minWidth: 140, alignItems: 'center', paddingHorizontal: 8 },
  completed: { alignItems: 'center' },
});

const getStylesTheme = ({ colors }: Theme) => ({ divider: { backgroundColor: colors['secondary-13'] } });
