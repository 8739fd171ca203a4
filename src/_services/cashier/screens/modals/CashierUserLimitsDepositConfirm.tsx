import { useDispatch } from 'react-redux';
import { getConfirmUserLimitsDeposit } from '@/_services/user/actions';
import { useTranslation } from '@/core/language/useTranslation';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { Link, Typography } from '@/ui/typography';
import { useCashierModalClose } from '../../modals';

/** Modal about deposit limits, with a link to their settings. After "Ok" it doesn't open again. */
export function CashierUserLimitsDepositConfirm({ id }: ModalProps) {
  const { t } = useTranslation();
  const close = useCashierModalClose(id);
  const dispatch = useDispatch();
  const confirmNotice = () => {
    dispatch(getConfirmUserLimitsDeposit());
    close();
  };
  return (
    <Modal>
      <ModalContent withHeader={false}>
        <Typography align="center">
          {t('You can set a Deposit Limit for your account, in order to do so please')}
          {/* In English in all languages. The modal stays open above the linked page. */}
          <Link underline={false} to="/account/profile/limits/deposit-limits">
            {' click here'}
          </Link>
        </Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button once text={t('Ok')} onPress={confirmNotice} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
