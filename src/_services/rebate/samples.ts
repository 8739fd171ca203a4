import type { RootState } from '@/app/state';
import { setRebateAvailableStatusAction } from './actions';

export const changes = ({ rebate }: RootState) => [setRebateAvailableStatusAction(!rebate.available)];
