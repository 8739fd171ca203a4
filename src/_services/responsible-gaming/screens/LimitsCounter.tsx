import { useState } from 'react';
import { twoDigits } from '@/core/date/twoDigits';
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
  const time = [twoDigits(Number(days) * 24 + Number(hours)), minutes, seconds].join(':');
  return time === '00:00:00' ? null : <Typography {...rest}>{time}</Typography>;
}

/** Says what the count is for, as long as it runs. */
export function LabelledCounter({ label, endTime, onCounterEnd }: LimitsCounterProps & { label: string }) {
  const [isOver, setOver] = useState(() => endTime <= Date.now());
  return (
    <Typography>
      {!isOver && `${label}:\u00a0`}
      <LimitsCounter
        endTime={endTime}
        strong
        onCounterEnd={() => {
          setOver(true);
          onCounterEnd?.();
        }}
      />
    </Typography>
  );
}
