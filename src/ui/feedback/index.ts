export { ErrorBoundary } from './ErrorBoundary';
export { ErrorIndicator } from './ErrorIndicator';
export { Guard } from './Guard';
export { Loaded, type LoadedProps, LoadingFailed } from './Loaded';
export { Loader } from './Loader';
export { Preloader } from './Preloader';
export { Spinner } from './Spinner';
export { SvgChat } from './SvgChat';
export { Waiting } from './Waiting';
