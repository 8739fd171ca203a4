/** The bell that opens the support chat. */
export function PushChat() {
  return null;
}
