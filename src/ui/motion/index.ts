export { DragArea, type DragAreaProps, type DragOptions } from './DragArea';
export { Motion, type MotionProps } from './Motion';
export { useReducedMotion } from './useReducedMotion';
