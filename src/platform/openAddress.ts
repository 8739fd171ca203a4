import { Linking } from 'react-native';
import { checkAddress } from './checkAddress';

/** Opens a URL outside the app. Throws unless it is a web page, an e-mail address or a phone number. */
export async function openAddress(url: string) {
  await Linking.openURL(checkAddress(url));
}
