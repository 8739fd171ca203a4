export { type BackRecord, Context } from './Context';
