import { useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import type { DragAreaProps } from './DragArea';

const isOutside = ([min, max]: readonly [number, number], value: number) => value < min || value > max;

/** Uses React Native's touch events, since the gesture library is large. */
export function DragArea({ options, onStart, onMove, onEnd, ...view }: DragAreaProps) {
  const { activeOffsetX, failOffsetY } = options;
  const drag = useRef({
    touchX: 0,
    touchY: 0,
    isScroll: false,
    /** Position at which the touch became a drag. */
    startX: 0,
    lastX: 0,
    lastTime: 0,
    speed: 0,
  });

  const handleEnd = ({ nativeEvent }: GestureResponderEvent) => {
    const { lastTime, speed } = drag.current;
    // The speed is 0 if the finger rested before it was lifted.
    onEnd(nativeEvent.timestamp - lastTime > 100 ? 0 : speed);
  };

  return (
    <View
      {...view}
      // The capture phase also reports touches that start on a button in the area.
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        Object.assign(drag.current, { touchX: nativeEvent.pageX, touchY: nativeEvent.pageY, isScroll: false });
        return false;
      }}
      onMoveShouldSetResponder={({ nativeEvent }) => {
        const { touchX, touchY, isScroll } = drag.current;
        // Two fingers zoom.
        if (isScroll || nativeEvent.touches.length > 1) return false;
        if (isOutside(activeOffsetX, nativeEvent.pageX - touchX)) return true;
        drag.current.isScroll = failOffsetY !== undefined && isOutside(failOffsetY, nativeEvent.pageY - touchY);
        return false;
      }}
      onResponderGrant={({ nativeEvent: { pageX, timestamp } }) => {
        Object.assign(drag.current, { startX: pageX, lastX: pageX, lastTime: timestamp, speed: 0 });
        onStart?.();
      }}
      onResponderMove={({ nativeEvent: { pageX, locationX, timestamp } }) => {
        const { startX, lastX, lastTime } = drag.current;
        const elapsed = timestamp - lastTime;
        if (elapsed > 0) {
          Object.assign(drag.current, { speed: (pageX - lastX) / elapsed, lastX: pageX, lastTime: timestamp });
        }
        onMove(pageX - startX, locationX);
      }}
      onResponderRelease={handleEnd}
      onResponderTerminate={handleEnd}
      // Surrounding components, such as another swiper, can't take over the drag.
      onResponderTerminationRequest={() => false}
    />
  );
}
