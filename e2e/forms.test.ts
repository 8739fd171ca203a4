/*
 * Exercises the form controls on the gallery pages of the console, each opened by its name in the
 * URL's hash. Keyboard, mouse and touch are simulated separately, because a control can react
 * differently to each. The tests read results from the accessible state, such as the focused
 * placeholder or a slider's value, and poll where a value may settle later.
 */
import { startPhone, until } from './phone';

const phone = startPhone();

const open = (page: string) => phone.open(`/console/gallery/#${page}`);

it('moves the focus to the next field on Enter, and to the first invalid field on submit', async () => {
  await open('Forms');
  const { keyboard } = phone.page;
  const focused = () => phone.page.evaluate(() => document.activeElement?.getAttribute('placeholder'));

  await phone.page.getByPlaceholder('Email').click();
  await keyboard.type('neon@ronin.org');
  await keyboard.press('Enter');
  expect(await focused()).toBe('Password');
  await keyboard.type('short');
  await keyboard.press('Enter');
  // The digits are typed without focusing anything, so they reach whichever field Enter has moved
  // to.
  await keyboard.type('11144477735');
  await keyboard.press('Enter');
  expect(await focused()).toBe('Find yours');
  // Enter on the last field submits the form. The password "short" has 5 characters, fewer than
  // the required 8, so the focus jumps back there although the terms are missing too.
  await keyboard.press('Enter');
  await phone.page.getByText('Please accept the terms').waitFor();
  expect(await focused()).toBe('Password');
});

describe('a range slider', () => {
  // Returns the values as strings in the order of the thumbs in the document, lower one first,
  // such as ['5000', '9000'].
  const values = () =>
    phone.page.getByRole('slider', { name: 'Bet' }).evaluateAll((thumbs) => thumbs.map((thumb) => thumb.ariaValueNow));
  const centerOf = async (thumb: number) => {
    const element = phone.page.getByRole('slider', { name: 'Bet' }).nth(thumb);
    // Mouse and touch work with viewport coordinates, so the thumb has to be scrolled into view
    // before it is measured.
    await element.scrollIntoViewIfNeeded();
    const box = await element.boundingBox();
    if (!box) throw new Error('The slider is not visible');
    return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  };

  it('lets the mouse drag one thumb past the other', async () => {
    await open('Choices');
    const { x, y } = await centerOf(0);
    await phone.page.mouse.move(x, y);
    await phone.page.mouse.down();
    await phone.page.mouse.move(x + 150, y + 5, { steps: 5 });
    await phone.page.mouse.up();
    await until(async () => Number((await values())[1]) > 20000);
    // The thumb that started at 5000 passed the other one at 9000. The values stay sorted: 9000 is
    // now the lower one, and the dragged value the upper one.
    expect((await values())[0]).toBe('9000');
  });

  it('is dragged by horizontal touches, while vertical ones scroll the page', async () => {
    await open('Choices');
    const drag = async (x: number, y: number) => {
      const lift = await phone.drag(await centerOf(1), { x, y });
      await lift();
    };

    // With 5 pixels sideways and 200 upwards the gesture counts as scrolling, so neither value may
    // change. The second drag has the opposite proportions and must move the upper thumb.
    await drag(5, -200);
    expect(await values()).toEqual(['5000', '9000']);
    await drag(150, 5);
    await until(async () => Number((await values())[1]) > 20000);
    expect((await values())[0]).toBe('5000');
  });

  it('follows a tap during which the finger drifts', async () => {
    await open('Choices');
    const { x, y } = await centerOf(1);
    // The finger lands 150 pixels to the right of the thumb and moves by just 8 and 6 pixels. The
    // upper thumb still has to jump there.
    const lift = await phone.drag({ x: x + 150, y }, { x: 8, y: 6 });
    await lift();
    await until(async () => Number((await values())[1]) > 20000);
  });
});

it('changes the page of the gallery after a select was used', async () => {
  await open('Selects');
  await phone.page.getByRole('combobox').first().click();
  await phone.page.getByRole('option', { name: 'Japan' }).click();
  // The list has to be gone before the next click, which checks that a closed select leaves
  // nothing behind that blocks the page.
  await phone.page.getByRole('option').first().waitFor({ state: 'detached' });
  await phone.page.getByRole('button', { name: 'Buttons' }).click();
  await phone.page.getByText('Deposit now').waitFor();
});

it('keeps the options of a select below the field when an error above moves it', async () => {
  const { page } = phone;
  await open('Forms');
  await page.getByPlaceholder('Password').tap();
  // Leaving the empty password field brings up its error, which pushes the select down while its
  // options are open.
  await page.getByRole('combobox').tap();
  await page.getByText('Must be at least 8 characters').waitFor();
  await page.waitForFunction(() => {
    const field = document.querySelector('[role=combobox]')?.getBoundingClientRect();
    const options = document.querySelector('[role=listbox]')?.getBoundingClientRect();
    // Allows for rounding: the list has to start within 2 pixels of the field's lower edge. The
    // check is repeated until the layout has settled.
    return field && options && Math.abs(options.top - field.bottom) < 2;
  });
});

it('closes a calendar by Escape and by the back button, without leaving the page', async () => {
  const { page } = phone;
  await open('Dates');
  // These are functions so that each way of closing runs once the calendar is open. The text "A
  // period" then proves that going back didn't leave the page.
  for (const close of [() => page.keyboard.press('Escape'), () => page.goBack()]) {
    await page.getByRole('button', { name: 'Enter date' }).click();
    await page.getByText('Cancel').waitFor();
    await close();
    await page.getByText('Cancel').waitFor({ state: 'detached' });
    await page.getByText('A period').waitFor();
  }
});
