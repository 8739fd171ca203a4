export { AnchoredOverlay, type AnchoredOverlayProps, EDGE, keepWithin } from './AnchoredOverlay';
export { followFrame } from './followFrame';
export { Overlay } from './Overlay';
