export { focusPage, followArrows, recoverFocus, useCovered } from './focus';
export { Layer } from './Layer';
export { Layers } from './Layers';
export { type Frame, measureInLayers, type Place, type Size } from './measureInLayers';
export { useOpenPart } from './useOpenPart';
export { useTopLayer } from './useTopLayer';
export { useWholeScreen } from './useWholeScreen';
