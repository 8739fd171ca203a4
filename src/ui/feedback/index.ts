export { ErrorBoundary } from './ErrorBoundary';
export { ErrorIndicator } from './ErrorIndicator';
export { Loaded, type LoadedProps, LoadingFailed } from './Loaded';
export { Guard } from './Guard';
export { Loader } from './Loader';
export { Preloader, type PreloaderProps } from './Preloader';
export { Spinner, type SpinnerProps } from './Spinner';
export { SvgChat } from './SvgChat';
