import { setVerificationPhones } from './actions';

export const changes = () => [setVerificationPhones([])];
