export { Countdown, type CountdownProps } from './Countdown';
export { parseTimeDifference } from './parseTimeDifference';
export { useCountdown } from './useCountdown';
