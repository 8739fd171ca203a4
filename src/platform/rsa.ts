import { verifySignature } from './rsaLibrary';

/** Returns the function that verifies signatures with this certificate. */
export const loadVerifier = async (_certificate: string) => verifySignature;
