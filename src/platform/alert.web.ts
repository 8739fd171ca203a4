/*
 * Shows a blocking alert as a modal HTML dialog that stays until its button is pressed. Each call
 * builds a new dialog with its own styles and blocks the back button, and the press undoes both
 * before it calls `onPress`.
 */
import type { BlockingAlert } from './alert';
import { onBackPress } from './backButton';

const STYLE = `
  dialog.alert { max-width: 280px; padding: 24px; border: 0; border-radius: 16px; color: #f4ede6; background: #2b2521;
    font: 16px/1.45 system-ui, sans-serif; text-align: center; box-shadow: 0 16px 48px #0009 }
  dialog.alert::backdrop { background: #000a }
  dialog.alert h1 { margin: 0 0 8px; font-size: 20px }
  dialog.alert p { margin: 0 0 20px; overflow-wrap: anywhere; opacity: .8 }
  dialog.alert h1:empty { display: none }
  dialog.alert button { width: 100%; padding: 12px; border: 0; border-radius: 10px; color: inherit; background: #4a3f37;
    font: inherit; font-weight: 600; cursor: pointer }
`;

export function showBlockingAlert({ title, message, button, onPress }: BlockingAlert) {
  const dialog = element('dialog', '');
  const closeButton = element('button', button);
  const unblockBackButton = onBackPress(() => true, { isOverlay: true });

  dialog.className = 'alert';
  dialog.role = 'alertdialog';
  dialog.append(element('style', STYLE), element('h1', title), element('p', message), closeButton);
  // Removing the dialog fires no close event, so `onclose` doesn't open it again. The back button
  // is freed first, so `onPress` already runs without the block.
  closeButton.onclick = () => {
    unblockBackButton();
    dialog.remove();
    onPress();
  };
  // Escape closes a dialog without its button, so it is opened again.
  dialog.onclose = () => dialog.showModal();

  // A dialog outside the document can't be shown: `showModal` would throw.
  document.body.append(dialog);
  dialog.showModal();
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text: string) {
  return Object.assign(document.createElement(tag), { textContent: text });
}
