import { twoDigits } from '@/core/date/twoDigits';
import { useCountdown } from '@/ui/countdown';
import { Typography, type TypographyProps } from '@/ui/typography';

/** Added to the end time, in ms, because the countdown rounds down to whole seconds and would end too early. */
const ROUNDING = 999;

/** Returns a text such as "26:05:09", empty at the end. `endTime` is a timestamp in ms. */
export function useTimeLeft(endTime: number, onCounterEnd?: () => void) {
  // Without a warning time (0), and without freezing the countdown (false, 0).
  const { parseTime } = useCountdown(endTime + ROUNDING, 0, false, 0, onCounterEnd);
  const { days, hours, minutes, seconds } = parseTime;
  const time = [twoDigits(Number(days) * 24 + Number(hours)), minutes, seconds].join(':');
  return time === '00:00:00' ? '' : time;
}

interface LimitsCounterProps extends TypographyProps {
  label?: string;
  /** Timestamp in ms. */
  endTime: number;
  onCounterEnd?: () => void;
}

export function LimitsCounter({ label, endTime, onCounterEnd, ...rest }: LimitsCounterProps) {
  const time = useTimeLeft(endTime, onCounterEnd);
  if (!time) return null;
  return (
    <Typography>
      {label && <Typography role="alert">{`${label}:\u00a0`}</Typography>}
      <Typography {...rest}>{time}</Typography>
    </Typography>
  );
}
