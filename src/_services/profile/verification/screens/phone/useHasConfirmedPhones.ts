/*
 * Tells whether the account has confirmed phones; a missing list counts as none.
 */
import { useSelector } from 'react-redux';
import { getVerificationPhones } from '../../selectors';

export const useHasConfirmedPhones = () => Boolean(useSelector(getVerificationPhones)?.length);
