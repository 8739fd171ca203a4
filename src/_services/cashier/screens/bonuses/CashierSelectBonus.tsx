import { DepositGiftList } from '@/_services/gifts/deposit/DepositGiftList';
import { DepositSettingsContext } from '@/_services/gifts/deposit/DepositSettingsContext';
import { useTranslation } from '@/core/language/useTranslation';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { useSelectBonus } from './useSelectBonus';

/** Modal to select the bonuses for the next deposit. */
export function CashierSelectBonus() {
  const { t } = useTranslation();
  const { isLoading, currentCashBonus, currentAdditionBonus, onSelectBonus, onApplySelectedBonuses, closeModal } =
    useSelectBonus();
  return (
    <Modal onClose={closeModal}>
      <ModalHeader>{t('Select bonus')}</ModalHeader>
      <ModalContent>
        {/* "Activate" in the details of a gift selects it here, too. */}
        <DepositSettingsContext value={{ customActivate: onSelectBonus }}>
          <DepositGiftList
            onChange={onSelectBonus}
            selectedCartCashCustom={currentCashBonus}
            selectedCartAdditionalCustom={currentAdditionBonus}
          />
        </DepositSettingsContext>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={t('Cancel')} onPress={closeModal} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button once text={t('Ok')} disabled={isLoading} onPress={onApplySelectedBonuses} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
