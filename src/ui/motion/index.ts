export { DragArea, type DragAreaProps, type DragOptions } from './DragArea';
export { Motion } from './Motion';
export { useReducedMotion } from './useReducedMotion';
