import type { Feature, Player } from '../../feature';
import { gamesBySlug } from '../games/gamesBySlug';
import { createGift } from '../gifts/offers';
import { playerGifts } from '../gifts/playerGifts';
import { giftOf, priceIn, productRecord, products } from './products';
import { shopTexts } from './texts';

/** Offers that are paid from the balance. */
export const shop: Feature = (demo) => {
  const { get, post, emit, payments, stateOf, situations, translate, catalogue } = demo;
  translate(shopTexts);
  const findGames = gamesBySlug(catalogue);
  const timesBought = stateOf((_: Player) => new Map<string, number>());
  let shelves = products;

  get('/jsapi/v2/user/promo/shop', (call) => ({
    products: shelves.map((product) =>
      productRecord(product, findGames(call, product.games), call.query.chosen_currency ?? 'EUR', call),
    ),
  }));

  post('/jsapi/shop/products/buy/:id', ({ player, params, body }) => {
    const product = shelves.find(({ id }) => id === params.id);
    if (!product) return { error: 'PRODUCT_NOT_EXIST' };
    if (!player || player.record.freezed || !player.record.allow_presents) return { error: 'OTHER_ERROR' };

    const bought = timesBought(player);
    const inThisMonth = `${product.id} ${new Date().toISOString().slice(0, 7)}`;
    const times = bought.get(inThisMonth) ?? 0;
    if (times === product.limit) return { error: 'MAX_PURCHASES_EXCEED' };

    const currency = body.chosen_currency;
    const price = priceIn(product, currency);
    // A bonus buys nothing.
    const { balance, bonusbalance } = player.record.currencies[currency];
    if (balance - bonusbalance < price) return { error: 'NOT_ENOUGH_FUNDS' };

    bought.set(inThisMonth, times + 1);
    payments.buy(player, price, currency, product.title);
    playerGifts(demo)(player).list.unshift(createGift(giftOf(product)));
    emit('user_gifts_updated', {}, { player });
    return { success: true };
  });

  situations('Shop', [
    {
      title: 'Clear the shelves, or fill them again',
      isOn: () => shelves.length === 0,
      run: () => {
        shelves = shelves.length ? [] : products;
      },
    },
  ]);
};
