import { paymentWordmark, slugOf } from '../../pictures/wordmarks';

/** The payment methods. `purse` is the player's sample account. */
const definitions = [
  { name: 'Cardiva', purse: '427655******8841', takes: 'both' },
  { name: 'Quickbank', purse: 'DE44500105175407324931', takes: 'both' },
  { name: 'Nordpay', purse: 'player@nordpay.example', takes: 'both' },
  { name: 'Purse', purse: 'W-20480077', takes: 'both' },
  { name: 'Bitlane', purse: 'bc1q9h5yjqka3mz2f3hp0rx7v', takes: 'both' },
  { name: 'Vouch', purse: 'VOUCH-7731', takes: 'deposit' },
];

export const methods = definitions.map((method) => {
  const slug = slugOf(method.name);
  return { ...method, slug, icon: `payment-${slug}.svg`, logo: recolor(paymentWordmark(slug) ?? '') };
});

export const methodOf = (slug: unknown) => methods.find((method) => method.slug === slug);

/** Replaces the colours of a wordmark for the page's dark background. */
function recolor(svg: string) {
  return svg.replaceAll('#000', '#fff4e6').replaceAll('gray', '#f0a35e');
}
