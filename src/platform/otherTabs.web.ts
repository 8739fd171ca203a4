const channel = new BroadcastChannel('signed-out');

export const tellOtherTabs = () => channel.postMessage(true);

export function onSignOutElsewhere(listener: () => void) {
  channel.addEventListener('message', listener);
  return () => channel.removeEventListener('message', listener);
}
