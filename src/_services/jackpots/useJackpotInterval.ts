import { useEffect, useEffectEvent, useState } from 'react';

export interface JackpotIntervalOptions {
  /** The server also sends amounts as texts. */
  amount: number | string;
  /** The growth on every tick. */
  difference?: number | string;
  /** Milliseconds between the ticks; 0 for none. */
  updatePeriod?: number;
  isFixedValue?: boolean;
  /** The figure goes on from where it stands when a new amount is smaller. */
  notComeBackToSmallerValue?: boolean;
  /** Asked at each tick. A figure that nobody sees goes on growing, but isn't drawn. */
  isSeen?: () => boolean;
}

/** A money figure that runs between the server's updates. */
export function useJackpotInterval({
  amount: givenAmount,
  difference: givenDifference,
  updatePeriod = 1000,
  isFixedValue = false,
  notComeBackToSmallerValue = false,
  isSeen = () => true,
}: JackpotIntervalOptions) {
  const amount = readWhole(givenAmount);
  const difference = readWhole(givenDifference);
  const isRunning = !isFixedValue && updatePeriod > 0;
  const [figure, setFigure] = useState(amount);

  /** The first tick shows the amount itself, or goes on from the figure. */
  const getBase = useEffectEvent(() => (notComeBackToSmallerValue && amount <= figure ? figure : amount - difference));
  const show = useEffectEvent((next: number) => {
    if (isSeen()) setFigure(next);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new amount begins anew
  useEffect(() => {
    if (!isRunning) return;
    let base = getBase();
    const timer = setInterval(() => {
      base += difference;
      show(base);
    }, updatePeriod);
    return () => clearInterval(timer);
  }, [amount, difference, isRunning, updatePeriod]);

  return isRunning ? figure : amount;
}

function readWhole(value: number | string = 0) {
  const whole = typeof value === 'string' ? Number.parseInt(value, 10) : value;
  return Number.isFinite(whole) ? whole : 0;
}
