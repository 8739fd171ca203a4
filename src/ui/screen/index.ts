export { EOrientation, useScreenChanger } from './useScreenChanger';
