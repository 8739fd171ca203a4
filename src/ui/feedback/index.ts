export { ErrorBoundary } from './ErrorBoundary';
export { ErrorIndicator } from './ErrorIndicator';
export { Guard } from './Guard';
export { Loaded, type LoadedProps, LoadingFailed } from './Loaded';
export { Loader } from './Loader';
export { Preloader, type PreloaderProps } from './Preloader';
export { Spinner, type SpinnerProps } from './Spinner';
export { SvgChat } from './SvgChat';
