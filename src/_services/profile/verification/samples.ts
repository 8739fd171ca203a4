import { setVerificationPhones } from './actions';

/** One example of each action defined with `definePatchAction`, for `app/patches.test.ts`. */
export const patches = () => [setVerificationPhones([])];
