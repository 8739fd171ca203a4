import { showBlockingAlert } from './alert';
import { openUrl } from './openUrl';

/** Opens a URL outside the app, and shows an alert if that fails. */
export const openOrAlert = (address: string) =>
  openUrl(address).catch(() =>
    showBlockingAlert({
      title: '',
      message: `Don't know how to open this URL: ${address}`,
      button: 'OK',
      onPress: () => {},
    }),
  );
