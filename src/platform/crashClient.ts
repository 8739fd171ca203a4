export { captureException, init, setTag, setTags, setUser } from '@sentry/react-native';
