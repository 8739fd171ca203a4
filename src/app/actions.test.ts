import { readdirSync, readFileSync } from 'node:fs';

/** For what no screen offers yet: wallets, the registration by a bank or Google, a new password by a code. */
const waitForTheirScreen = [
  'authCryptoWalletAction',
  'cancelRegistrationByTrustlyAction',
  'checkPasswordTokenAction',
  'getConfirmSafetyUserFunds',
  'getCryptoWalletSignAction',
  'registerUserByGoogleOneTapAction',
  'saveCryptoStatisticAction',
  'sendErrorTransactionToCashierAction',
  'sendSuccessTransactionToCashierAction',
  'setCryptoPaymentDataAction',
  'setNewUserPasswordAction',
  'startRegistrationByTrustlyAction',
  'updateCashierIframeModeAction',
];

/** Where an action is only defined, heard or described. */
const unsent =
  /^import [^;]*;|const \w+ = define\w+|typeof \w+|\w+\.(type|match)\b|(addCase|isAnyOf|take\w*)\((\[[^\]]*|[\w\s,]*)|until: \[[^\]]*/gm;

it('lets no reducer and no workflow wait for what nobody sends', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.tsx?$/.test(path) && !path.includes('.test.'))
    .map((path) => readFileSync(`src/${path}`, 'utf8'));
  const actions = sources.flatMap((source) => source.match(/(?<=const )\w+(?= = define(Action|Change)\b)/g) ?? []);
  const sent = new Set(sources.flatMap((source) => source.replace(unsent, '').match(/\w+/g) ?? []));
  expect(actions.filter((name) => !sent.has(name)).sort()).toEqual(waitForTheirScreen);
});
