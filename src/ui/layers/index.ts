export { attachArrowKeys, focusPage, replaceLostFocus, suspendFocus, useHiddenBehindModalProps } from './focus';
export { Layer } from './Layer';
export { LayerContext } from './LayerContext';
export { Layers } from './Layers';
export { type Frame, measureInLayers, type Place, type Size } from './measureInLayers';
export { useFullScreenStyle } from './useFullScreenStyle';
export { usePanelFocus } from './usePanelFocus';
export { useTopLayer } from './useTopLayer';
