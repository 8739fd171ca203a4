import { type Ref, useEffectEvent, useMemo } from 'react';
import { View, type ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

export interface DragOptions {
  /** Horizontal distance after which a drag starts: below the first or above the second number. */
  activeOffsetX: readonly [number, number];
  /** Vertical distance after which the gesture is left to the page's scrolling. */
  failOffsetY?: readonly [number, number];
}

export interface DragHandlers {
  onStart?: () => void;
  /** `x` is the finger's position in the area. */
  onMove: (distance: number, x: number) => void;
  /** Receives the speed in points per ms. */
  onEnd: (speed: number) => void;
}

export interface DragAreaProps extends ViewProps, DragHandlers {
  ref?: Ref<View>;
  options: DragOptions;
}

/** An area that can be dragged sideways. */
export function DragArea({ options, onStart, onMove, onEnd, testID, ...view }: DragAreaProps) {
  const handleStart = useEffectEvent(() => onStart?.());
  const handleMove = useEffectEvent(onMove);
  const handleEnd = useEffectEvent(onEnd);

  const drag = useMemo(() => {
    const pan = Gesture.Pan()
      .activeOffsetX([...options.activeOffsetX])
      .onStart(() => handleStart())
      .onUpdate(({ translationX, x }) => handleMove(translationX, x))
      .onEnd(({ velocityX }) => handleEnd(velocityX / 1000));
    if (options.failOffsetY) pan.failOffsetY([...options.failOffsetY]);
    return testID ? pan.withTestId(testID) : pan;
  }, [options, testID]);

  return (
    <GestureDetector gesture={drag}>
      <View {...view} testID={testID} collapsable={false} />
    </GestureDetector>
  );
}
