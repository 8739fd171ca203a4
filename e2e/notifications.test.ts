import { patience, startPhone } from './phone';

const phone = startPhone();

it('lets a notification be pushed aside, and keeps the demand for documents from page to page', async () => {
  await phone.signIn();
  await phone.open();
  await phone.hearing();

  const toast = phone.page.getByRole('alert');
  phone.server.emit('custom_notification', { event: {}, text: { en: 'Happy hour' }, button_text: { en: 'Play now' } });
  // It comes to rest first.
  await toast.getByText('Happy hour').tap({ trial: true });
  phone.server.emit('users_documents_required');

  const lift = await phone.drag({ x: 100, y: 40 }, { x: 200 });
  await lift();

  // By itself the first would stay for ten seconds.
  await toast.getByText('missing documents').waitFor({ timeout: patience() / 4 });
  await phone.page.getByText('Live', { exact: true }).last().click();
  // What it leads to needs its place.
  await toast.getByText('link').click();
  await phone.page.getByText('Profile').first().waitFor();
  await toast.waitFor({ state: 'detached' });
});
