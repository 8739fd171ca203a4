/*
 * Checks how notifications sent by the server are dismissed, and how much space they take. They
 * arrive as realtime events, so the tests emit them only once the connection is up.
 */
import { defaultTimeout, startPhone } from './phone';

const phone = startPhone();

it('lets a notification be swiped away, and keeps the one about missing documents when the page changes', async () => {
  await phone.signIn();
  await phone.open();
  await phone.waitForRealtime();

  const toast = phone.page.getByRole('alert');
  phone.server.emit('custom_notification', { event: {}, text: { en: 'Happy hour' }, button_text: { en: 'Play now' } });
  // Waits for the end of its animation.
  await toast.getByText('Happy hour').tap({ trial: true });
  phone.server.emit('users_documents_required');

  // Moves the finger 200 pixels to the right across the notification. The swipe ends when the
  // returned function lifts it.
  const lift = await phone.drag({ x: 100, y: 40 }, { x: 200 });
  await lift();

  // Without the swipe, the first one would stay for ten seconds.
  await toast.getByText('missing documents').waitFor({ timeout: defaultTimeout() / 4 });
  await phone.page.getByText('Live', { exact: true }).last().click();
  // It closes on the page that it links to.
  await toast.getByText('link').click();
  await phone.page.getByText('Profile').first().waitFor();
  await toast.waitFor({ state: 'detached' });
});

it('leaves part of the page visible, however long the text of a notification is', async () => {
  await phone.signIn();
  await phone.open();
  await phone.waitForRealtime();
  phone.server.emit('custom_notification', { event: {}, text: { en: 'Happy hour. '.repeat(500) } });

  const toast = phone.page.getByRole('alert');
  await toast.getByText('Happy hour').waitFor();
  // The text has 6,000 characters, far more than fit. On a screen 844 pixels high, at least 244
  // must remain for the page.
  expect((await toast.boundingBox())?.height).toBeLessThan(600);
});
