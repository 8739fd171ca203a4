export { AnchoredOverlay, type AnchoredOverlayProps, EDGE, keepWithin } from './AnchoredOverlay';
export { type Frame, followFrame, type Place, type Size } from './followFrame';
export { Overlay } from './Overlay';
