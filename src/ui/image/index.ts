export { ImageLazyLoader, type ImageLazyLoaderProps } from './ImageLazyLoader';
export { SvgUri, type SvgUriProps } from './SvgUri';
