import { writePicture } from './expo';
import { startAndroid } from './phone';

const phone = startAndroid();
const { says, press, type } = phone;

async function openFor(player?: string) {
  if (player) await phone.signIn(player);
  phone.open();
  await says('Cherry Parade');
}

it('signs a player in, and puts the keyboard away with the page that it belongs to', async () => {
  await openFor();
  await press('Menu');
  await press('Sign in');
  await type('Email', 'emma@velmora.example');
  await type('Password', 'Velmora1');
  expect(phone.focused).toBeDefined();
  await press('Sign in');
  // The page shows behind the offer, which alone can be reached.
  await says('Improve security');
  expect(phone.texts()).not.toContain('1,284.50');
  await press('Skip');
  await says('1,284.50');
  expect(phone.focused).toBeUndefined();
});

it('leads a visitor from a game to the registration, and on to a new password', async () => {
  await openFor();
  await press('Cherry Parade');
  await says('With e-mail');
  await press('Menu');
  await press('Sign in');
  await press('Password reset');
  await says('Enter your Phone or Email');
});

it('opens lists at their fields, whatever room the phone’s own bars take', async () => {
  const open = async (field: string, option: string, distance: number) => {
    await says(field);
    const { top } = phone.placeOf(field);
    await press(field);
    await says(option);
    const gap = phone.placeOf(option).top - top;
    expect(gap).toBeGreaterThan(0);
    expect(gap).toBeLessThan(distance);
  };
  await openFor('emma');
  await open('Currency: EUR', 'USDT', 110);
  await press('USDT');
  for (const name of ['Menu', 'Limits', 'Deposit Limits']) await press(name);
  await type('Type amount', '50');
  await open('Monthly', 'Daily', 45);
  expect(phone.focused).toBeUndefined();
});

it('opens the cashier as high as its page', async () => {
  await openFor('emma');
  await press('Deposit');
  await phone.pageSays({ action: 'change_height', height: 640 });
  await phone.pageSays({ action: 'opened' });
  await says('Transactions history');
});

it('opens the bank’s app from the cashier, and keeps the page', async () => {
  await openFor('emma');
  await press('Deposit');
  await phone.pageSays({ action: 'change_height', height: 640 });
  await phone.pageLeadsTo('bank:///?token=7');
  await phone.pageLeadsTo('bank:///?token=8', { isBusy: true });
  expect(phone.opened).toEqual(['bank:///?token=7', 'bank:///?token=8']);
  await says('mode=general');
});

it('keeps a bank’s new window in the cashier, and leads back from there', async () => {
  await openFor('emma');
  await press('Deposit');
  await phone.pageSays({ action: 'change_height', height: 640 });
  const bank = `${phone.server.address}/bank`;
  await phone.pageOpens(bank);
  expect(phone.trail).toEqual([bank]);
  phone.emit('hardwareBackPress', null);
  expect(phone.trail).toEqual([]);
  await says('mode=general');
  expect(phone.opened).toEqual([]);
});

it('offers the cashier again if it cannot be loaded', async () => {
  await openFor('emma');
  phone.network.silent = 'mode=general';
  await press('Deposit');
  await says('Uh oh! Something went wrong');
});

it('opens a game, and offers it again if it cannot be loaded', async () => {
  await openFor('emma');
  phone.network.silent = '/game/';
  await press('Cherry Parade');
  await says('Uh oh! Something went wrong');
  phone.network.silent = undefined;
  await press('Try again');
  await says('/game/');
  await says('Back to the lobby');
  await phone.endPages();
  await press('Try again');
  await says('/game/');
  await phone.pageOpens(`${phone.server.address}/jsapi/mobileiframe/close`);
  await says('Cherry Parade');
  expect(phone.opened).toEqual([]);
});

async function openPassport() {
  await openFor('karl');
  for (const name of ['Menu', 'Profile', 'Verification', 'Documents', 'Passport']) await press(name);
}

it('says why no photo was taken, and sends one from the gallery', async () => {
  await openPassport();
  phone.camera = () => Promise.reject(Object.assign(new Error(), { code: 'ERR_USER_REJECTED_PERMISSIONS' }));
  await press('Camera');
  await says('allow files and media');
  await says('Open settings');
  phone.camera = () => Promise.reject(new Error('No app takes photos'));
  await press('Camera');
  await says('This didn’t work');
  // It is logged, too.
  expect(phone.faults.splice(0)).toHaveLength(1);
  await press('Gallery');
  await says('passport.jpg');
  await press('Save');
  await says('File was saved successfully');
});

/** The phone ends the app while the camera is open for the front side: the back side is picked already. */
async function photographFront(takePhoto?: () => void) {
  writePicture(phone, 'former.jpeg');
  await openFor('karl');
  for (const name of ['Menu', 'Profile', 'Verification', 'Documents', 'National ID', 'Gallery']) await press(name);
  await says('passport.jpg');
  phone.camera = () => new Promise(() => {});
  await press('Camera');
  takePhoto?.();
  await phone.reopen();
  await says('Front side');
}

it('gives a document the photo that was taken while the phone had ended the app, and keeps no copy of it', async () => {
  await photographFront(() => writePicture(phone, 'front.jpeg'));
  await says('front.jpg');
  await says('passport.jpg');
  expect(phone.cache.size).toBe(2);
  await press('Save');
  await says('File was saved successfully');
  await says('(front side)');
  await says('(back side)');
  expect(phone.cache.size).toBe(0);
});

it('asks for a photo again that was lost with the app, and forgets the document with the player', async () => {
  await photographFront();
  await says('Your phone closed the app');
  await says('passport.jpg');
  expect(phone.cache.size).toBe(1);
  await press('Camera');
  for (const name of ['Menu', 'Log out']) await press(name);
  await says('Sign up');
  expect(phone.cache.size).toBe(0);
  expect([...phone.storage.keys()].filter((key) => key.includes('document_picking'))).toEqual([]);
});
