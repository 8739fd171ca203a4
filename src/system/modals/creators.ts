import { useDispatch } from 'react-redux';
import { hideModal, showModal } from './actions';

/** `export const useShopModal = creatorShowModalHook();`, then in a screen `const show = useShopModal(id);` */
export function creatorShowModalHook() {
  return function useShowModal(id: string) {
    const dispatch = useDispatch();
    return (settings?: object, childModal = false) => {
      dispatch(showModal({ id, settings }, childModal));
    };
  };
}

export function creatorHideModalHook() {
  return function useHideModal(id: string) {
    const dispatch = useDispatch();
    return () => {
      dispatch(hideModal(id));
    };
  };
}

/** The product builds the action; the workflow puts it. */
export function creatorSagaModal() {
  return (id: string, settings?: object, childModal = false) => showModal({ id, settings }, childModal);
}

export function creatorSagaModalClose() {
  return (id: string) => hideModal(id);
}
