export { ImageLazyLoader, type ImageLazyLoaderProps } from './ImageLazyLoader';
export { SvgUri } from './SvgUri';
export { usePictureSize } from './usePictureSize';
