/*
 * Serves the list of products and handles purchases. A purchase passes a chain of checks, then is
 * counted, paid for and turned into a gift at the top of the player's gift list. Both routes read
 * the same `offered` list, which a demo situation can empty and refill, so a product that isn't
 * listed can't be bought either.
 */
import type { Feature, Player } from '../../feature';
import { gamesBySlug } from '../games/gamesBySlug';
import { createGift } from '../gifts/offers';
import { playerGifts } from '../gifts/playerGifts';
import { ownMoneyIn } from '../player/changeBalance';
import { giftOf, priceIn, productRecord, products } from './products';
import { shopTexts } from './texts';

/** The shop: players buy gifts from their balance. */
export const shop: Feature = (demo) => {
  const { get, post, emit, payments, rounds, stateOf, situations, translate, catalogue } = demo;
  translate(shopTexts);
  const findGames = gamesBySlug(catalogue);
  // Purchases per player, keyed by product and month.
  const timesBought = stateOf((_: Player) => new Map<string, number>());
  /** The available products. */
  let offered = products;

  get('/jsapi/v2/user/promo/shop', (call) => ({
    products: offered.map((product) =>
      productRecord(product, findGames(call, product.games), call.query.chosen_currency ?? 'EUR', call),
    ),
  }));

  post('/jsapi/shop/products/buy/:id', ({ player, params, body, t }) => {
    const product = offered.find(({ id }) => id === params.id);
    if (!product) return { error: 'PRODUCT_NOT_EXIST' };
    // A visitor without an account gets the same error as a player whose record blocks presents.
    if (!player || player.record.freezed || !player.record.allow_presents) return { error: 'OTHER_ERROR' };
    if (!rounds.mayPlay(player)) return { error: t('Your play is paused') };

    const bought = timesBought(player);
    // The month is taken in UTC, as in "dragon-bonus 2031-05". A new month gives a new key, so
    // counting restarts without a reset.
    const key = `${product.id} ${new Date().toISOString().slice(0, 7)}`;
    const times = bought.get(key) ?? 0;
    // Without a limit this compares with undefined and never matches, so such products can be
    // bought any number of times. With a limit of 2, the third attempt in a month ends here.
    if (times === product.limit) return { error: 'MAX_PURCHASES_EXCEED' };

    const currency = body.chosen_currency;
    const price = priceIn(product, currency);
    // Bonuses can't be spent in the shop.
    if (ownMoneyIn(player, currency) < price) return { error: 'NOT_ENOUGH_FUNDS' };

    // Nothing is changed before this point, so a refused purchase doesn't use up the limit.
    bought.set(key, times + 1);
    payments.buy(player, price, currency, product.title);
    playerGifts(demo)(player).list.unshift(createGift(giftOf(product)));
    // Sent after the gift is in the list, because the event itself carries no data about it.
    emit('user_gifts_updated', {}, { player });
    return { success: true };
  });

  situations('Shop', [
    {
      title: 'Clear the shelves, or fill them again',
      isOn: () => offered.length === 0,
      run: () => {
        offered = offered.length ? [] : products;
      },
    },
  ]);
};
