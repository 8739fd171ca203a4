import { useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import type { DragAreaProps } from './DragArea';

const isOutside = ([min, max]: readonly [number, number], value: number) => value < min || value > max;

/** Drag area for browsers. It uses React Native's touch events instead of the large gesture library. */
export function DragArea({ options, onStart, onMove, onEnd, ...view }: DragAreaProps) {
  const { activeOffsetX, failOffsetY } = options;
  const drag = useRef({ x: 0, y: 0, from: 0, last: 0, time: 0, speed: 0, hasFailed: false });

  const end = ({ nativeEvent }: GestureResponderEvent) => {
    const { time, speed } = drag.current;
    // No speed if the finger rested before it was lifted.
    onEnd(nativeEvent.timestamp - time > 100 ? 0 : speed);
  };

  return (
    <View
      {...view}
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        Object.assign(drag.current, { x: nativeEvent.pageX, y: nativeEvent.pageY, hasFailed: false });
        return false;
      }}
      onMoveShouldSetResponder={({ nativeEvent }) => {
        const { x, y, hasFailed } = drag.current;
        if (hasFailed) return false;
        if (isOutside(activeOffsetX, nativeEvent.pageX - x)) return true;
        drag.current.hasFailed = failOffsetY !== undefined && isOutside(failOffsetY, nativeEvent.pageY - y);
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
      // Surrounding components, such as another swiper, can't take over the drag.
      onResponderTerminationRequest={() => false}
    />
  );
}
