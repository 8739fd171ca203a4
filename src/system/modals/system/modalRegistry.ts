import { RegisterModal } from '../registry';

RegisterModal({});
