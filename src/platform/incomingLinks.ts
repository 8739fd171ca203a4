import { Linking } from 'react-native';
import { logFailure } from '@/core/log';

/** Tells of every link that opens the app, the one that started it included. */
export function onIncomingLink(listener: (link: string) => void) {
  Linking.getInitialURL()
    .then((link) => link && listener(link))
    .catch(logFailure);
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
