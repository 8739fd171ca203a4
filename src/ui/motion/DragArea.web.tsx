import { useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import type { DragAreaProps } from './DragArea';

const isOutside = ([least, most]: readonly [number, number], value: number) => value < least || value > most;

/** Can be dragged sideways by finger and mouse, without the phone's large library. */
export function DragArea({ options, onStart, onMove, onEnd, ...view }: DragAreaProps) {
  const { activeOffsetX, failOffsetY } = options;
  const drag = useRef({ x: 0, y: 0, from: 0, last: 0, time: 0, speed: 0, isGivenUp: false });

  const end = ({ nativeEvent }: GestureResponderEvent) => {
    const { time, speed } = drag.current;
    // A finger that rests before it lifts throws nothing.
    onEnd(nativeEvent.timestamp - time > 100 ? 0 : speed);
  };

  return (
    <View
      {...view}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        Object.assign(drag.current, { x: nativeEvent.pageX, y: nativeEvent.pageY, isGivenUp: false });
        return false;
      }}
      onMoveShouldSetResponder={({ nativeEvent }) => {
        const { x, y, isGivenUp } = drag.current;
        if (isGivenUp) return false;
        if (isOutside(activeOffsetX, nativeEvent.pageX - x)) return true;
        drag.current.isGivenUp = failOffsetY !== undefined && isOutside(failOffsetY, nativeEvent.pageY - y);
        return false;
      }}
      onResponderGrant={({ nativeEvent: { pageX, timestamp } }) => {
        Object.assign(drag.current, { from: pageX, last: pageX, time: timestamp, speed: 0 });
        onStart?.();
      }}
      onResponderMove={({ nativeEvent: { pageX, locationX, timestamp } }) => {
        const { from, last, time } = drag.current;
        const passed = timestamp - time;
        if (passed > 0) Object.assign(drag.current, { speed: (pageX - last) / passed, last: pageX, time: timestamp });
        onMove(pageX - from, locationX);
      }}
      onResponderRelease={end}
      onResponderTerminate={end}
      // What lies around, such as another swiper, can't take the drag away.
      onResponderTerminationRequest={() => false}
    />
  );
}
