import { showFinalAlert } from './alert';
import { openAddress } from './openAddress';

/** Opens a URL outside the app, and shows an alert if that fails. */
export const openOrAlert = (address: string) =>
  openAddress(address).catch(() =>
    showFinalAlert({
      title: '',
      message: `Don't know how to open this URL: ${address}`,
      button: 'OK',
      onPress: () => {},
    }),
  );
