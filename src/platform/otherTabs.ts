import { Platform } from 'react-native';
import { logFailure } from '@/core/log';

/** Undefined on phones, which run only one instance of the app. */
const channel = Platform.OS === 'web' ? openChannel() : undefined;

function openChannel() {
  try {
    return new BroadcastChannel('player');
  } catch (error) {
    // Firefox allows no channel if the player blocks all cookies.
    logFailure(error);
  }
}

/** Sends the current player's ID to the app's other browser tabs; an empty string after a sign-out. */
export const notifyOtherTabs = (player: string) => channel?.postMessage(player);

export function onOtherTabMessage(listener: (player: string) => void) {
  const handleMessage = ({ data }: MessageEvent<string>) => listener(data);
  channel?.addEventListener('message', handleMessage);
  return () => channel?.removeEventListener('message', handleMessage);
}
