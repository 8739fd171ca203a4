import { useDispatch } from 'react-redux';
import type { NoSettings } from '@/system/settings';
import { hideModal, showModal } from './actions';
import { modalsSurvivingCurrencyChange } from './modalsSurvivingCurrencyChange';
import type { ModalName } from './types';

/**
 * Defines a modal's name, with the type of its settings:
 *
 *     export const EShopModalNames = {
 *       shopAcceptProduct: modalName<{ product: ShopProduct }>('shopAcceptProduct'),
 *     };
 *
 * A change of currency closes the modal, because it may contain amounts. `survivesCurrencyChange` keeps it open.
 */
export function modalName<Settings = NoSettings>(id: string, { survivesCurrencyChange = false } = {}) {
  if (survivesCurrencyChange) modalsSurvivingCurrencyChange.add(id);
  return id as ModalName<Settings>;
}

/** With `childModal`, the modal opens in front of the others instead of waiting until they are closed. */
type ShowArguments<Settings> = NoSettings extends Settings
  ? [settings?: Settings, childModal?: boolean]
  : [settings: Settings, childModal?: boolean];

function useShowModal<Settings extends object>(id: ModalName<Settings>) {
  const dispatch = useDispatch();
  return (...[settings, childModal]: ShowArguments<Settings>) => {
    dispatch(showModal({ id, settings }, childModal));
  };
}

function useHideModal(id: string) {
  const dispatch = useDispatch();
  return () => {
    dispatch(hideModal(id));
  };
}

/**
 * Each feature exports the hooks under names of its own: `export const useShopModal = creatorShowModalHook();`. In a
 * component: `const showProduct = useShopModal(name);`.
 */
export const creatorShowModalHook = () => useShowModal;
export const creatorHideModalHook = () => useHideModal;

/** For sagas: `yield* put(sagaShopModal(name, settings));` */
export const creatorSagaModal =
  () =>
  <Settings extends object>(id: ModalName<Settings>, ...[settings, childModal]: ShowArguments<Settings>) =>
    showModal({ id, settings }, childModal);
export const creatorSagaModalClose = () => (id: string) => hideModal(id);
