import { useUser } from '@/_services/user/hooks';
import { useRedirectToMissingField } from '../../useMissingField';

export const useCheckRequiredFields = () => useRedirectToMissingField(useUser());
