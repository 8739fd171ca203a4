import { useSelector } from 'react-redux';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getShopListAction } from './actions';
import { EShopModalNames, useShopModal, useShopModalClose } from './modals';
import { getShopGiftsListSelector, getShopGiftsListStatusSelector } from './selectors';
import type { ShopProduct } from './types';

/** Fetches the products on every visit. Until `isLoaded`, the prices may be in a previous player's currency. */
export function useShop() {
  const shopList = useSelector(getShopGiftsListSelector);
  const status = useSelector(getShopGiftsListStatusSelector);
  const request = useFetch(status, getShopListAction());
  return { ...request, isLoaded: status === ERequestStatus.FULFILLED, shopList };
}

/** Returns a function that opens the product's modal. Replaces the modal of another product. */
export function useOpenProduct(product: ShopProduct) {
  const show = useShopModal(EShopModalNames.shopAcceptProduct);
  const hide = useShopModalClose(EShopModalNames.shopAcceptProduct);
  return () => {
    hide();
    show({ product });
  };
}

/** Up to two other products whose games include this product's main game. Undefined if there are none. */
export function useSuggestionsShopProducts({ _id, games: [main] }: ShopProduct) {
  const products = useSelector(getShopGiftsListSelector);
  const others = products.filter((other) => other._id !== _id && other.games.some(({ gid }) => gid === main?.gid));
  return others.length > 0 ? others.slice(0, 2) : undefined;
}
