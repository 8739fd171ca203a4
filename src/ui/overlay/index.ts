export { AnchoredOverlay, type AnchoredOverlayProps, EDGE_MARGIN, keepWithin } from './AnchoredOverlay';
export { followFrame } from './followFrame';
export { Overlay } from './Overlay';
