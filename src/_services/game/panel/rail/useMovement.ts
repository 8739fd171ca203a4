import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** A movement of a few repetitions; `progress` runs from 0 to 1 in each. */
export function useMovement(duration: number, times = 1) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMoving, setMoving] = useState(false);

  useEffect(() => () => progress.stopAnimation(), [progress]);

  const move = () => {
    setMoving(true);
    progress.setValue(0);
    // The colours of texts can't move natively.
    const run = Animated.timing(progress, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: false });
    Animated.loop(run, { iterations: times }).start(({ finished }) => {
      if (!finished) return;
      progress.setValue(0);
      setMoving(false);
    });
  };
  return { progress, isMoving, move };
}
