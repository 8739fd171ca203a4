export { verifySignature } from './rsaLibrary';
