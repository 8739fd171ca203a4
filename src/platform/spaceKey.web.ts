const roles = ['checkbox', 'radio', 'switch', 'tab', 'option', 'combobox'];

/** Lets the space bar press every control. By itself it presses only buttons here, and scrolls the page elsewhere. */
export function pressWithSpace() {
  addEventListener('keydown', (event) => {
    const { key, target } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !roles.includes(target.role ?? '')) return;
    event.preventDefault();
    target.click();
  });
}
