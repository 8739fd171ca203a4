import { type ComponentType, useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { hideModal } from './actions';
import type { ModalProps, RecordModalProps } from './types';

/**
 * Wraps a modal that shows a record of the store, such as a gift, and closes it when the record is gone.
 *
 *     const withGift = modalForRecord((state, { giftId }: GiftModalSettings) => getGiftById(state, giftId));
 *     RegisterModal(EPromoModalNames, { giftInfo: withGift(GiftInfo) });
 */
export const modalForRecord =
  <RecordSettings, Item extends object>(
    selectRecord: (state: RootState, settings: RecordSettings) => Item | undefined,
  ) =>
  <Settings extends RecordSettings>(ModalComponent: ComponentType<RecordModalProps<Settings, Item>>) =>
    function ModalForRecord({ id, settings }: ModalProps<Settings>) {
      const dispatch = useDispatch();
      const record = useSelector((state: RootState) => selectRecord(state, settings), shallowEqual);
      const isGone = !record;
      useEffect(() => {
        if (isGone) dispatch(hideModal(id));
      }, [isGone, id, dispatch]);
      return record && <ModalComponent id={id} settings={settings} record={record} />;
    };
