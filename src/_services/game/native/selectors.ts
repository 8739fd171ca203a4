import type { RootState } from '@/app/reducers';

export const getGameNativeIsLoad = (state: RootState) => state.gameNative.isLoad;
