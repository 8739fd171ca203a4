// Without the native client, which would add React Native's views to the bundle.
export { captureException, init, setTag, setTags, setUser } from '@sentry/browser';
