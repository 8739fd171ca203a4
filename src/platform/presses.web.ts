const choices = ['checkbox', 'radio', 'switch', 'tab', 'option', 'combobox'];
/** The roles that a key doesn't press by itself. */
const pressedBy: Partial<Record<string, string[]>> = { ' ': choices, Enter: ['link'] };
const controls = [...choices, 'button', 'link'];

/** Lets controls take presses as on a phone. */
export function pressAsOnPhone() {
  const press = (event: KeyboardEvent) => {
    const { key, target } = event;
    if (!(target instanceof HTMLElement) || !pressedBy[key]?.includes(target.role ?? '')) return;
    event.preventDefault();
    event.stopPropagation();
    target.click();
  };
  // Before the control itself, which keeps some keys from those around it.
  addEventListener('keydown', press, true);

  // A text field keeps the focus: what it would say as it loses that moves the page, and the press would miss.
  addEventListener('mousedown', (event) => {
    if (!(document.activeElement instanceof HTMLInputElement) || !(event.target instanceof Element)) return;
    const control = event.target.closest('[role]');
    if (controls.includes(control?.role ?? '') && control?.ariaDisabled !== 'true') event.preventDefault();
  });
}
