// The phone's client would bring its views along.
export { captureException, init, setTag, setTags, setUser } from '@sentry/browser';
