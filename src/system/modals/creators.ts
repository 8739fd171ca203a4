import { useDispatch } from 'react-redux';
import { hideModal, showModal } from './actions';

function useShowModal(id: string) {
  const dispatch = useDispatch();
  return (settings?: object, childModal = false) => {
    dispatch(showModal({ id, settings }, childModal));
  };
}

function useHideModal(id: string) {
  const dispatch = useDispatch();
  return () => {
    dispatch(hideModal(id));
  };
}

/** `export const useShopModal = creatorShowModalHook();`, then in a screen `const showProduct = useShopModal(id);` */
export const creatorShowModalHook = () => useShowModal;
export const creatorHideModalHook = () => useHideModal;

/** These build the action for a workflow to put: `yield* put(sagaShopModal(id, settings));` */
export const creatorSagaModal =
  () =>
  (id: string, settings?: object, childModal = false) =>
    showModal({ id, settings }, childModal);
export const creatorSagaModalClose = () => (id: string) => hideModal(id);
