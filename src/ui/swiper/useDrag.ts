import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

export interface DragOptions {
  /** How far the finger moves sideways before it drags: less than the first or more than the second number. */
  activeOffsetX: readonly [number, number];
  /** How far it may move up or down before that; beyond, the drag is given up to the page's scrolling. */
  failOffsetY: readonly [number, number];
}

export interface DragHandlers {
  onStart: () => void;
  /** The distance from where the drag began. */
  onMove: (distance: number) => void;
  /** The speed in points a millisecond. */
  onEnd: (speed: number) => void;
}

const isOutside = ([least, most]: readonly [number, number], value: number) => value < least || value > most;

/** The properties of a view that can be dragged sideways by finger and mouse. */
export function useDrag({ activeOffsetX, failOffsetY }: DragOptions, { onStart, onMove, onEnd }: DragHandlers) {
  const drag = useRef({ x: 0, y: 0, from: 0, last: 0, time: 0, speed: 0, isGivenUp: false }).current;

  const end = ({ nativeEvent }: GestureResponderEvent) => {
    // A finger that rests before it lifts throws nothing.
    onEnd(nativeEvent.timestamp - drag.time > 100 ? 0 : drag.speed);
  };

  return {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      Object.assign(drag, { x: nativeEvent.pageX, y: nativeEvent.pageY, isGivenUp: false });
      return false;
    },
    onMoveShouldSetResponder({ nativeEvent }: GestureResponderEvent) {
      if (drag.isGivenUp) return false;
      if (isOutside(activeOffsetX, nativeEvent.pageX - drag.x)) return true;
      drag.isGivenUp = isOutside(failOffsetY, nativeEvent.pageY - drag.y);
      return false;
    },
    onResponderGrant({ nativeEvent }: GestureResponderEvent) {
      const { pageX, timestamp } = nativeEvent;
      Object.assign(drag, { from: pageX, last: pageX, time: timestamp, speed: 0 });
      onStart();
    },
    onResponderMove({ nativeEvent }: GestureResponderEvent) {
      const { pageX, timestamp } = nativeEvent;
      const time = timestamp - drag.time;
      if (time > 0) Object.assign(drag, { speed: (pageX - drag.last) / time, last: pageX, time: timestamp });
      onMove(pageX - drag.from);
    },
    onResponderRelease: end,
    onResponderTerminate: end,
    // What lies around, such as another swiper, can't take the drag away.
    onResponderTerminationRequest: () => false,
  };
}
