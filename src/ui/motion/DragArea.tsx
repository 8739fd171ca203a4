import { type Ref, useEffectEvent, useMemo } from 'react';
import { View, type ViewProps } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

export interface DragOptions {
  /** How far the finger moves sideways before it drags: less than the first or more than the second number. */
  activeOffsetX: readonly [number, number];
  /** How far it may move up or down before that; beyond, the drag is given up to the page's scrolling. */
  failOffsetY?: readonly [number, number];
}

export interface DragHandlers {
  onStart?: () => void;
  /** Gets the distance from where the drag began, and the place in the area. */
  onMove: (distance: number, x: number) => void;
  /** The speed in points a millisecond. */
  onEnd: (speed: number) => void;
}

export interface DragAreaProps extends ViewProps, DragHandlers {
  ref?: Ref<View>;
  options: DragOptions;
}

/**
 * Can be dragged sideways. Once a drag has begun, nothing around takes it away: the phone itself decides between it and
 * the page's scrolling, before a script could.
 */
export function DragArea({ options, onStart, onMove, onEnd, testID, ...view }: DragAreaProps) {
  const start = useEffectEvent(() => onStart?.());
  const move = useEffectEvent(onMove);
  const end = useEffectEvent(onEnd);

  const drag = useMemo(() => {
    const pan = Gesture.Pan()
      .activeOffsetX([...options.activeOffsetX])
      .onStart(() => start())
      .onUpdate(({ translationX, x }) => move(translationX, x))
      .onEnd(({ velocityX }) => end(velocityX / 1000));
    if (options.failOffsetY) pan.failOffsetY([...options.failOffsetY]);
    return testID ? pan.withTestId(testID) : pan;
  }, [options, testID]);

  return (
    <GestureDetector gesture={drag}>
      <View {...view} testID={testID} collapsable={false} />
    </GestureDetector>
  );
}
