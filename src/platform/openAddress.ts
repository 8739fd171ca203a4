import { Linking } from 'react-native';
import { checkAddress } from './checkAddress';

/** Opens an address outside the app. Anything but a web page, an e-mail or a call is refused. */
export async function openAddress(url: string) {
  await Linking.openURL(checkAddress(url));
}
