import { useUser } from '@/_services/user/hooks';
import { useLeadToMissingField } from '../../useMissingField';

export const useCheckRequiredFields = () => useLeadToMissingField(useUser());
