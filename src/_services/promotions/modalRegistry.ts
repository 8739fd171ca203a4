import { RegisterModal } from '@/system/modals/registry';

RegisterModal({});
