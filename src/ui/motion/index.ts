export { DragArea, type DragAreaProps, type DragOptions } from './DragArea';
export { Motion } from './Motion';
export { nativeDriver } from './nativeDriver';
export { useReducedMotion } from './useReducedMotion';
