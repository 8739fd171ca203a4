export { AppContext } from './AppContext';
export { CryptoContext } from './CryptoContext';
