import { type ComponentType, useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/app/state';
import { hideModal } from './actions';
import type { ModalProps, RecordModalProps } from './types';

/**
 * Connects a window to a record that can change or disappear while it is open. The window gets the current record from
 * the store, and closes when that is gone. `find` selects it by the window's settings.
 *
 *     const withGift = modalForRecord((state, { giftId }: GiftModalSettings) => getGiftById(state, giftId));
 *     RegisterModal(EPromoModalNames, { giftInfo: withGift(GiftInfo) });
 */
export const modalForRecord =
  <Named, Item extends object>(find: (state: RootState, settings: Named) => Item | undefined) =>
  <Settings extends Named>(Window: ComponentType<RecordModalProps<Settings, Item>>) =>
    function WindowAbout({ id, settings }: ModalProps<Settings>) {
      const dispatch = useDispatch();
      const record = useSelector((state: RootState) => find(state, settings), shallowEqual);
      const isGone = !record;
      useEffect(() => {
        if (isGone) dispatch(hideModal(id));
      }, [isGone, id, dispatch]);
      return record && <Window id={id} settings={settings} record={record} />;
    };
