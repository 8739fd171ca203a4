/*
 * Runs pages whose texts are replaced as by a browser's translation, and checks that later changes
 * still become visible. The app keeps references to text nodes that are no longer in the document,
 * so an update could get lost or fail. Each test therefore changes a text that has already been
 * shown: a limit, a table or a bonus.
 */
import type { Page } from 'playwright-core';
import { startPhone, until } from './phone';

const phone = startPhone();
const { waitForText } = phone;

const button = (name: string | RegExp) => phone.page.getByRole('button', { name, exact: typeof name === 'string' });

/** Does to the page what a browser's translation does: it replaces all text nodes, also those that appear later. */
const translate = (page: Page) =>
  page.addInitScript(() => {
    // Init scripts also run in frames, and the cashier's frame should stay as it is.
    if (window !== window.top) return;
    const replaceTexts = () => {
      const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      // Collects the nodes first, because a walker can't go on from a node that has been taken out
      // of the tree.
      const texts: Node[] = [];
      while (walker.nextNode()) texts.push(walker.currentNode);
      for (const text of texts) {
        // Skips texts that are already inside a font element. Each replacement wakes the observer
        // again, so without this the script would wrap its own output forever.
        if (text.parentElement?.closest('font, style, script, noscript, svg, [translate=no]')) continue;
        const translation = document.createElement('font');
        translation.textContent = text.nodeValue;
        text.parentNode?.replaceChild(translation, text);
      }
    };
    addEventListener('DOMContentLoaded', () => {
      const observer = new MutationObserver(() => setTimeout(replaceTexts, 50));
      observer.observe(document.body, { childList: true, subtree: true, characterData: true });
    });
  });

beforeEach(async () => {
  await translate(phone.page);
  await phone.signIn();
});

it('shows a changed and a removed limit', async () => {
  const { page } = phone;
  await phone.open('/account/profile/limits/deposit-limits');
  // The second amount matters most, since it has to replace a text that the translation has
  // already touched.
  for (const amount of ['100', '40']) {
    await page.getByLabel('Type amount').fill(amount);
    await button('Save').first().tap();
    await waitForText(new RegExp(`monthly\\slimit\\s€${amount}\\.00`));
  }
  await page.getByText('remove limit').tap();
  await waitForText('Confirm new limit in');
});

it('shows the second page of the transactions', async () => {
  const readAmounts = async () => (await phone.page.getByRole('table').innerText()).match(/€[\d.]+/g);
  await phone.open('/account/cashier/transactionshistory');
  await button('Page 2').tap();
  // The table may still show the first page after the tap, so this polls until just two amounts
  // are left.
  await until(async () => (await readAmounts())?.length === 2);
  expect(await readAmounts()).toEqual(['€50.00', '€100.00']);
});

it('shows the bonus for the typed deposit', async () => {
  const { page } = phone;
  const cashier = page.frameLocator('iframe');
  await phone.open('/account/cashier');
  await button(/Select Bonus/).tap();
  await page.getByRole('checkbox').first().tap();
  await button('Ok').tap();
  for (const amount of ['20', '50']) {
    await cashier.getByRole('textbox').fill(amount);
    await waitForText(new RegExp(`^Your bonus:\\s*€${amount}\\.00$`));
  }
});
