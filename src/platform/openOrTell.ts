import { showFinalAlert } from './alert';
import { openAddress } from './openAddress';

/** Opens an address outside the app. When that can't be done, the player reads of it. */
export const openOrTell = (address: string) =>
  openAddress(address).catch(() =>
    showFinalAlert({
      title: '',
      message: `Don't know how to open this URL: ${address}`,
      button: 'OK',
      onPress: () => {},
    }),
  );
