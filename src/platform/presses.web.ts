/** What a browser's space bar does not press by itself. */
const choices = ['checkbox', 'radio', 'switch', 'tab', 'option', 'combobox'];
const controls = [...choices, 'button', 'link'];

/** Lets controls take presses as on a phone. */
export function pressAsOnPhone() {
  addEventListener('keydown', (event) => {
    const { key, target } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !choices.includes(target.role ?? '')) return;
    event.preventDefault();
    target.click();
  });

  // A text field keeps the focus: what it would say as it loses that moves the page, and the press would miss.
  addEventListener('mousedown', (event) => {
    if (!(document.activeElement instanceof HTMLInputElement) || !(event.target instanceof Element)) return;
    const control = event.target.closest('[role]');
    if (controls.includes(control?.role ?? '') && control?.ariaDisabled !== 'true') event.preventDefault();
  });
}
