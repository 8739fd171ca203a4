export { followArrows } from './focus';
export { Layer } from './Layer';
export { Layers } from './Layers';
export { useTopLayer } from './useTopLayer';
