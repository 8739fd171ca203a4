import { useState } from 'react';
import { twoDigits } from '@/core/date/twoDigits';
import { useCountdown } from '@/ui/countdown';
import { Typography, type TypographyProps } from '@/ui/typography';

interface LimitsCounterProps extends TypographyProps {
  /** Timestamp in ms. */
  endTime: number;
  onCounterEnd?: () => void;
}

/** Added to the end time, in ms, because the countdown rounds down to whole seconds and would end too early. */
const ROUNDING = 999;

/** Countdown in hours, minutes and seconds. Renders nothing once it has ended. */
export function LimitsCounter({ endTime, onCounterEnd, ...rest }: LimitsCounterProps) {
  // Without a warning time (0), and without freezing the countdown (false, 0).
  const { parseTime } = useCountdown(endTime + ROUNDING, 0, false, 0, onCounterEnd);
  const { days, hours, minutes, seconds } = parseTime;
  const time = [twoDigits(Number(days) * 24 + Number(hours)), minutes, seconds].join(':');
  return time === '00:00:00' ? null : <Typography {...rest}>{time}</Typography>;
}

/** Countdown with a label, which disappears at the end. Screen readers announce the label when it appears. */
export function LabelledCounter({ label, endTime, onCounterEnd }: LimitsCounterProps & { label: string }) {
  const [isOver, setOver] = useState(() => endTime <= Date.now());
  return (
    <Typography>
      {!isOver && <Typography role="alert">{`${label}:\u00a0`}</Typography>}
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
