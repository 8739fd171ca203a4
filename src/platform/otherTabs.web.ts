const channel = new BroadcastChannel('player');

/** Says who plays now; an empty text for nobody. */
export const tellOtherTabs = (player: string) => channel.postMessage(player);

export function onNewsOfOtherTabs(listener: (player: string) => void) {
  const hear = ({ data }: MessageEvent<string>) => listener(data);
  channel.addEventListener('message', hear);
  return () => channel.removeEventListener('message', hear);
}
