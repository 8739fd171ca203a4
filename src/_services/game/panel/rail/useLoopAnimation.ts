import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Returns an animation that plays `times` times. Each time, `progress` goes from 0 to 1 in `duration` ms. */
export function useLoopAnimation({ duration, times = 1 }: { duration: number; times?: number }) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isRunning, setRunning] = useState(false);

  useEffect(() => () => progress.stopAnimation(), [progress]);

  const start = () => {
    setRunning(true);
    // Some icons also animate the colour of a text, which the native driver can't do.
    const iteration = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    Animated.loop(iteration, { iterations: times }).start(({ finished }) => {
      // Stopped by a later `start`, which is still running.
      if (!finished) return;
      progress.setValue(0);
      setRunning(false);
    });
  };
  return { progress, isRunning, start };
}
