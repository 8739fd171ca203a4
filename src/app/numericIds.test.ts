/*
 * Sends ids from earlier responses back to a demo server that runs with the JSON style "numeric",
 * and passes if no request rejects. Each entry of `requests` first loads a record, picks its id
 * and then uses it in a second call, so an id whose type got lost on the way through the app is
 * noticed. The entries run in the order of the object against one server and one player, so later
 * ones see the changes of earlier ones.
 */
import type { Feature } from '@demo/feature';
import { type OpenedApp, openApp } from '@/testing/openApp';

/** Two payouts of "emma". The second waits until she accepts its commission. */
const payouts: Feature = ({ players: [emma], payments }) => {
  const order = { amount: 5_000, currency: 'EUR', purse: '', method: 'cardiva' };
  // Two withdrawals of the same order: the first without a commission, the second with 500.
  // Nothing is created if the server has no players.
  for (const commission of [undefined, 500]) if (emma) payments.withdraw(emma, order, commission);
};

let app: OpenedApp;

beforeAll(async () => {
  for (const method of ['log', 'info', 'error', 'group'] as const) console[method] = () => {};
  app = await openApp({ jsonStyle: 'numeric', extra: [payouts] });
  await app.signIn('emma');
});
afterAll(() => app.server.close());

/** Requests that send back an id from an earlier response. */
const requests: Record<string, (api: OpenedApp['API']) => Promise<unknown>> = {
  async 'to accept a commission'({ Cashier }) {
    // `paid` tells the payouts apart: this entry takes the first one whose value isn't 0, the
    // cancellation below the first one whose value is 0. Without a match, `?? ''` sends an empty
    // id instead of throwing here.
    const payout = (await Cashier.getCashierPayouts()).find(({ paid }) => paid !== 0);
    return Cashier.updateCashierPayout(payout?._id ?? '', '1');
  },
  async 'to cancel a payout'({ Cashier }) {
    const payout = (await Cashier.getCashierPayouts()).find(({ paid }) => paid === 0);
    return Cashier.cancelCashierPayout(payout?._id ?? '');
  },
  async 'to select a gift for the deposit'({ PromoGifts }) {
    const gift = (await PromoGifts.loadGifts({})).gifts.find(({ deposit }) => deposit);
    return PromoGifts.cashDepositGift(gift?.id ?? '', 'cash_bonus', 'set');
  },
  async 'to activate a gift'({ PromoGifts }) {
    const gift = (await PromoGifts.loadGifts({})).gifts.find(({ type }) => type === 'tournament_booster');
    return PromoGifts.acceptGift(gift?.id ?? '', 'tournament_booster');
  },
  async 'to remove a bonus'({ PromoActiveBonuses }) {
    const [bonus] = (await PromoActiveBonuses.getActiveBonuses()).bonuses;
    const bonusId = bonus?.bonustransaction ?? '';
    // The id goes back twice, for the popup and for the removal, so both requests have to accept
    // it.
    await PromoActiveBonuses.getPopupCancel({ bonusId });
    return PromoActiveBonuses.getRemoveBonus(bonusId);
  },
  async 'to buy a product'({ PromoShop }) {
    const [product] = (await PromoShop.loadShop({})).products;
    return PromoShop.buyShopGift({ productId: product?._id ?? '', chosenCurrency: 'EUR' });
  },
  async 'to stop a game for a reality check'({ Game, ProfileLimits }) {
    const { game_session: session, game } = await Game.getGameDataByGameSlug({ slug: 'neon-ronin', isMobile: true });
    // The answer to this request isn't inspected. Whether the server recognised the session and
    // the game shows only in the bet below, which has to be refused with "stopped".
    await ProfileLimits.sendRealityCheckStop([{ session, ext_id: game.gid }]);
    const bet = { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: '{}' };
    const answer = await fetch(`${app.server.outsideAddress}/play/${session}`, bet);
    expect(await answer.json()).toEqual({ error: 'stopped' });
  },
  async 'to mark notifications as seen'({ UserNotifications }) {
    // Sends the ids of all loaded notifications at once, then loads them again to see that none is
    // still unseen.
    await UserNotifications.setViewed((await UserNotifications.load()).map(({ _id }) => _id));
    expect((await UserNotifications.load()).map(({ viewed }) => viewed)).not.toContain(false);
  },
  async 'to confirm a phone number'({ User, ProfileVerification }) {
    const { user } = await User.getUserInfo();
    const phone = '+4915112345699';
    await ProfileVerification.getVerificationPhone(phone, undefined, user?._id);
    // The code comes from the server's mailbox, where it is looked up by the number that the
    // previous request used.
    return ProfileVerification.getVerificationSms(app.server.mailbox.codeOf(phone) ?? '', user?._id);
  },
  async 'to change an e-mail address'({ User, UserEmailConfirmation }) {
    const { user } = await User.getUserInfo();
    return UserEmailConfirmation.setNewUserEmail('emma.new@velmora.example', user?._id ?? '');
  },
  async 'to change it again with the record that a saved privacy form returns'({
    ProfilePrivacy,
    UserEmailConfirmation,
  }) {
    // Takes the id from the response to the saved form instead of `getUserInfo`, so the reading of
    // that response is covered, too.
    const user = await ProfilePrivacy.savePrivacySettings({ service: 1, transactional: 1, promo: 1 }, {});
    return UserEmailConfirmation.setNewUserEmail('emma.newer@velmora.example', user._id);
  },
};

it.each(Object.entries(requests))('A server that compares ids by type accepts the request %s', async (_, send) => {
  // Rejects if the response contains an error.
  await send(app.API);
});
