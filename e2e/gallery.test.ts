/*
 * Tests swipers, a long list and modals in the gallery by looking at what is really displayed. The
 * swiper helpers build on each other: one finds a point on the current slide, another reads the
 * element at that point, and a third repeats this until a wanted slide appears. Dragging starts
 * from the same point and hands back a function for lifting the finger, so a test can check the
 * state while the touch lasts.
 */
import { type Point, startPhone, until } from './phone';

const phone = startPhone();

async function open(page: string) {
  await phone.open(`/console/gallery/#${page}`);
  await phone.page.getByRole('button', { name: page, exact: true }).waitFor();
}

/** Returns a position on the current slide of a swiper, above its dots and arrows. */
async function middleOf(part: string): Promise<Point> {
  const element = phone.page.getByTestId(part);
  await element.scrollIntoViewIfNeeded();
  const box = await element.boundingBox();
  if (!box) throw new Error(`There is no ${part}`);
  // Stays at most 60 pixels below the upper edge: a swiper of 300 pixels is touched at 60, one of
  // 100 at 50.
  return { x: box.x + box.width / 2, y: box.y + Math.min(box.height / 2, 60) };
}

/** Returns the text of the slide in the middle of a swiper. */
async function slideOf(part: string) {
  // Reading the element at a point gives the slide that is visible there, whereas a query by text
  // would also find slides outside the view.
  return phone.page.evaluate(({ x, y }) => document.elementFromPoint(x, y)?.textContent ?? '', await middleOf(part));
}

/** Waits for a slide, and returns all slides that were visible until then. */
async function untilSlide(part: string, wanted: string) {
  const seen = new Set<string>();
  const look = async () => seen.add(await slideOf(part));
  await until(() => {
    // The look isn't awaited, so the condition sees what earlier rounds have collected. A failed
    // look is ignored, as the next round tries again.
    look().catch(() => {});
    return seen.has(wanted);
  });
  // A set keeps the order of first appearance, so the result shows which slides passed by. Moments
  // without text are left out.
  return [...seen].filter(Boolean);
}

/** Drags the middle of a swiper with one finger. Returns a function that lifts the finger. */
async function drag(part: string, by: { x: number; y?: number }) {
  const { x, y } = await middleOf(part);
  // Starts half the distance before the middle, so the movement is centred: with a middle of 200
  // and a distance of 300, the finger goes from 50 to 350.
  return phone.drag({ x: x - by.x / 2, y }, by);
}

describe('a swiper', () => {
  it('loops seamlessly, pauses during a touch or keyboard focus, and doesn’t block vertical scrolling', async () => {
    await open('Swipers');

    // The last slide comes before the first.
    const lift = await drag('timed', { x: 300 });
    await untilSlide('timed', '4');
    // The finger still rests on the swiper. Staying on slide 4 for 3.5 seconds shows that the
    // timer is paused.
    await phone.page.waitForTimeout(3500);
    expect(await slideOf('timed')).toBe('4');
    await lift();
    // Exactly these two slides may appear. Rewinding from the last to the first would also show 2
    // and 3.
    expect(await untilSlide('timed', '1')).toEqual(['4', '1']);

    // Makes the keyboard the latest input device, so the browser treats the focus set by the next
    // line as keyboard focus.
    await phone.page.keyboard.press('Tab');
    await phone.page.getByTestId('timed').getByRole('group').focus();
    const pausedSlide = await slideOf('timed');
    await phone.page.waitForTimeout(3500);
    expect(await slideOf('timed')).toBe(pausedSlide);

    const top = async () => (await phone.page.getByTestId('timed').boundingBox())?.y ?? Number.NaN;
    const before = await top();
    const liftAbove = await drag('timed', { x: 5, y: -120 });
    await liftAbove();
    // A finger that moves up by 120 pixels has to scroll the page by more than half of that.
    await until(async () => (await top()) < before - 60);
  });

  it('is controlled by mouse, keyboard, dots and arrows, and doesn’t treat a drag as a press', async () => {
    await open('Swipers');
    const { page } = phone;
    const { x, y } = await middleOf('arrows');
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x - 200, y, { steps: 8 });
    await page.mouse.up();
    await untilSlide('arrows', 'Slide 2');
    // The mouse was pressed and released over slides that react to presses. The tap on "Slide 2"
    // further down proves that a real press does work.
    expect(await page.getByText('Pressed').count()).toBe(0);

    await page.getByTestId('arrows').getByRole('group').press('ArrowRight');
    await untilSlide('arrows', 'Slide 3');
    // The last slide has no "Next" button.
    await page.getByTestId('arrows').getByRole('button', { name: 'Next' }).waitFor({ state: 'detached' });
    await page.getByTestId('arrows').getByRole('button', { name: 'Previous' }).tap();
    await untilSlide('arrows', 'Slide 2');
    await page.getByText('Slide 2').tap();
    await page.getByText('Pressed').waitFor();

    await page.getByTestId('timed').getByRole('button', { name: '3 / 4' }).tap();
    await untilSlide('timed', '3');
  });
});

it('renders no gaps while a long list scrolls fast', async () => {
  await open('Swipers');
  await phone.page.getByTestId('long-list').scrollIntoViewIfNeeded();
  const gaps = await phone.page.getByTestId('long-list').evaluate((holder) => {
    // The scrolling element is recognised by its content, which is wider than 200,000 pixels.
    const list = [...holder.querySelectorAll('*')].find((element) => element.scrollWidth > 200_000) as HTMLElement;
    const box = holder.getBoundingClientRect();
    const gaps: number[] = [];
    // Snapping would pull the list to the nearest item and change the positions set below.
    list.style.scrollSnapType = 'none';

    return new Promise<number[]>((resolve) => {
      const look = () => {
        // There are 8 pixels between two items.
        const isFilled = [60, 72].some((x) =>
          /\d/.test(document.elementFromPoint(box.left + x, box.top + 60)?.textContent ?? ''),
        );
        if (!isFilled) gaps.push(list.scrollLeft);
        if (list.scrollLeft > 20_000) return resolve(gaps);
        // Steps of 150 pixels pass 20,000 after 134 moves. The timeout inside the frame callback
        // lets the browser draw the new position before it is examined.
        list.scrollLeft += 150;
        requestAnimationFrame(() => setTimeout(look));
      };
      look();
    });
  });
  expect(gaps).toEqual([]);
});

it('closes a modal by the back button only if it is dismissible, and never leaves the page', async () => {
  await open('Modals');
  const { page } = phone;
  await page.getByText('A question').tap();
  await page.getByRole('dialog').waitFor();
  // The focus is trapped in the modal.
  for (let stop = 0; stop < 5; stop++) await page.keyboard.press('Tab');
  // After five presses of Tab the focused element must still be inside the dialog.
  expect(await page.getByRole('dialog').locator(':focus').count()).toBe(1);
  await page.goBack();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await page.getByText('Only its button closes it').tap();
  await page.getByText('Understood').waitFor();
  await page.goBack();
  // Taps outside the modal. Neither this nor going back may close it, which the following tap on
  // its own button confirms.
  await page.touchscreen.tap(20, 800);
  await page.getByText('Understood').tap();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});
