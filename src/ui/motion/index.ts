export { Motion, type MotionProps } from './Motion';
export { useReducedMotion } from './useReducedMotion';
