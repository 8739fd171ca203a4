import { startPhone } from './phone';

const phone = startPhone();

it('says that the games are missing, and loads them when asked again', async () => {
  phone.server.faults.add({ path: '/jsapi/games/', status: 500 });
  await phone.open();
  await phone.page.getByText('The games could not be loaded').waitFor();
  await phone.page.getByText('Games for main error').waitFor();

  phone.server.faults.list = [];
  await phone.page.getByText('Try again').tap();
  await phone.page.getByRole('button', { name: 'Neon Ronin' }).first().waitFor();
});
