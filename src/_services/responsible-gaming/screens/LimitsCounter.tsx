import { useCountdown } from '@/ui/countdown';
import { Typography, type TypographyProps } from '@/ui/typography';

interface LimitsCounterProps extends TypographyProps {
  /** An instant. */
  endTime: number;
  onCounterEnd?: () => void;
}

/** The count drops broken seconds, and so would end before its time. */
const ROUND_UP = 999;

/** The hours, minutes and seconds until an instant; nothing once it is there. */
export function LimitsCounter({ endTime, onCounterEnd, ...rest }: LimitsCounterProps) {
  const { parseTime } = useCountdown(endTime + ROUND_UP, 0, false, 0, onCounterEnd);
  const { days, hours, minutes, seconds } = parseTime;
  const time = [String(Number(days) * 24 + Number(hours)).padStart(2, '0'), minutes, seconds].join(':');
  return time === '00:00:00' ? null : <Typography {...rest}>{time}</Typography>;
}
