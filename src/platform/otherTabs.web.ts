const channel = new BroadcastChannel('player');

/** Sends the current player's ID to the app's other tabs; an empty string after a sign-out. */
export const notifyOtherTabs = (player: string) => channel.postMessage(player);

export function onOtherTabMessage(listener: (player: string) => void) {
  const handleMessage = ({ data }: MessageEvent<string>) => listener(data);
  channel.addEventListener('message', handleMessage);
  return () => channel.removeEventListener('message', handleMessage);
}
