/*
 * Shows a product in a modal, with its picture, description, price and related offers, and lets
 * the player buy it. Pressing the price dispatches the purchase; the saga then writes a status for
 * this product to the store. The modal follows that status: while it is pending, the buttons are
 * disabled, and once it is fulfilled or rejected, the modal closes. The result itself is told by a
 * notice from the saga.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GiftPromoMediaPicture } from '@/_services/gifts/cards';
import { useTranslatedProps } from '@/_services/gifts/hooks';
import { useAmount } from '@/_services/user/amount';
import { allowBreakBeforeCurrency } from '@/core/language/AmountManager';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ServerHtml } from '@/ui/html';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { getShopBuyProductAction } from '../actions';
import { useSuggestionsShopProducts } from '../hooks';
import { useShopMessages } from '../messages';
import { useShopModalClose } from '../modals';
import { getShopPurchaseStatusSelector } from '../selectors';
import type { ShopProduct } from '../types';
import { ShopCard } from './ShopCard';

type AcceptProductProps = ModalProps<{ product: ShopProduct }>;

/** The key resets the modal when another product is opened. */
export function AcceptProduct(props: AcceptProductProps) {
  // React mounts a new `ProductModal` when the id differs, so no hook keeps state from the
  // previous product.
  return <ProductModal key={props.settings.product._id} {...props} />;
}

function ProductModal({ id, settings: { product } }: AcceptProductProps) {
  const { _id, price, currency, short_description, long_description } = product;
  // Undefined for a product without games. The picture and the other offers are then left out,
  // while the texts and the purchase still work.
  const [game] = product.games;
  const { cancel, payment, otherOffers } = useShopMessages();
  const { getAmount } = useAmount();
  const others = useSuggestionsShopProducts(product);
  const dispatchAndWait = useDispatchAndWait();
  // Bound to the `id` of this modal. The same function serves the cancel button, the modal's own
  // closing and both final statuses.
  const close = useShopModalClose(id);
  // Selected by product id, so a purchase of another product neither disables these buttons nor
  // closes this modal.
  const purchase = useSelector(getShopPurchaseStatusSelector(_id));
  const isPurchasing = purchase === ERequestStatus.PENDING;
  // A notice shows the result, so the modal also closes after a failure.
  useStatusReached(purchase, ERequestStatus.FULFILLED, close);
  useStatusReached(purchase, ERequestStatus.REJECTED, close);

  // The price doubles as the text of the buy button and is formatted in the product's own
  // `currency`, not in one taken from the user. Other offers appear only if there is a main game
  // to name in their heading and at least one match; the hook returns undefined rather than an
  // empty list, so the check on `others` is enough.
  return (
    <Modal onClose={close}>
      <ModalContent withHeader={false} styleContentWrap={stylesBase.content}>
        {game && (
          <GiftPromoMediaPicture
            src={{ uri: game.thumbs_vertical_url.original }}
            name={game.name}
            style={stylesBase.picture}
          />
        )}
        <Typography role="heading" strong align="center">
          {short_description.title.value}
        </Typography>
        <ProductLongProps product={product} />
        <ServerHtml align="center" html={long_description.description.description} />
        <Typography align="center">{payment}</Typography>
        {game && others && (
          <>
            <Typography align="center">{otherOffers(game.name)}</Typography>
            <View style={stylesBase.others}>
              {others.map((other) => (
                <ShopCard key={other._id} product={other} />
              ))}
            </View>
          </>
        )}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={cancel} disabled={isPurchasing} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button
            text={allowBreakBeforeCurrency(getAmount({ value: price, currency }))}
            disabled={isPurchasing}
            onPress={() => dispatchAndWait(getShopBuyProductAction(_id))}
          />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/** Lines with a label and a value, which the server calls "props". */
function ProductLongProps({ product }: { product: ShopProduct }) {
  const lines = useTranslatedProps(product.long_description.props);
  return (
    <View style={stylesBase.lines}>
      {lines.map(({ key, label, value }) => (
        <View key={key} style={stylesBase.line}>
          <Typography kind="primary-1-300" style={stylesBase.label}>
            {label}
          </Typography>
          <Typography style={stylesBase.value}>{value}</Typography>
        </View>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  picture: { width: 68, height: 80, top: 0 },
  lines: { width: '100%', gap: 8 },
  line: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  label: { width: '30%' },
  value: { width: '50%' },
  others: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});
