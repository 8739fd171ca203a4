import { Linking } from 'react-native';
import { checkUrl } from './checkUrl';

/** Opens a URL outside the app. Throws unless it is a web page, an e-mail address or a phone number. */
export async function openUrl(url: string) {
  await Linking.openURL(checkUrl(url));
}
