import { Linking } from 'react-native';
import { logFailure } from '@/core/log';

/** Calls the listener with every link that opens the app, including the one that started it. */
export function onIncomingLink(listener: (link: string) => void) {
  Linking.getInitialURL()
    .then((link) => link && listener(link))
    .catch(logFailure);
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
