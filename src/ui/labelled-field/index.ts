export { TextField } from './TextField';
export { useErrorDescription, WithError } from './WithError';
