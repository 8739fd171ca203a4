export {
  AnchoredOverlay,
  type AnchoredOverlayProps,
  EDGE,
  type Frame,
  keepWithin,
  type Place,
  type Size,
} from './AnchoredOverlay';
export { Overlay } from './Overlay';
