export { AppContext } from './AppContext';
export { type BackRecord, Context } from './Context';
export { CryptoContext } from './CryptoContext';
