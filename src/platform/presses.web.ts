import { areAllPressesIgnored, rememberPressTime } from './repeatedPress';

/** "presentation" is the row of a checkbox and its label. */
const choices = ['checkbox', 'presentation', 'radio', 'switch', 'tab', 'option', 'combobox'];
/** For each key, the roles that browsers don't activate with it. */
const pressedBy: Partial<Record<string, string[]>> = { ' ': choices, Enter: ['link'] };
const controls = [...choices, 'button', 'link'];

/** A new modal's field contains only what the player has just entered there, so Enter is meant for it. */
const isFilledFieldOfModal = (target: EventTarget | null) =>
  target instanceof HTMLInputElement && target.value !== '' && target.closest('[aria-modal]') !== null;

/** Makes controls respond to keys, and keeps the focus in a text field while a control is clicked. */
export function normalizePresses() {
  const handleKeyDown = (event: KeyboardEvent) => {
    const { key, target } = event;
    if (key === 'Enter') {
      if (areAllPressesIgnored() && !isFilledFieldOfModal(target)) {
        event.preventDefault();
        event.stopImmediatePropagation();
        return;
      }
      rememberPressTime();
    }
    if (!(target instanceof HTMLElement) || !pressedBy[key]?.includes(target.getAttribute('role') ?? '')) return;
    event.preventDefault();
    event.stopPropagation();
    target.click();
  };
  // Captured, since controls stop the propagation of some keys.
  addEventListener('keydown', handleKeyDown, true);

  // A blurred field may show an error, which moves the page, and the click would miss its target.
  addEventListener('mousedown', (event) => {
    if (!(document.activeElement instanceof HTMLInputElement) || !(event.target instanceof Element)) return;
    const control = event.target.closest('[role]');
    if (controls.includes(control?.getAttribute('role') ?? '') && control?.getAttribute('aria-disabled') !== 'true')
      event.preventDefault();
  });
}
