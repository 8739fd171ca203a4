/*
 * Renders the wallet selection as a form of checkboxes, one for each offered currency, while
 * useUserWalletsListModal holds the data and the logic. Each checkbox registers itself in the form
 * under its currency code. The Save button runs the hook's handleSubmit, which reads those fields,
 * so the names of the boxes and the codes in the hook must stay the same.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Form, ValidatedCheckbox } from '@/ui/form';
import { SvgUri } from '@/ui/image';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useUserWalletsListModal } from './useUserWalletsListModal';

/** Modal to select the currencies for which the account shows wallets. */
export function UserWalletsListModal({ id }: ModalProps) {
  const { t } = useTranslation();
  // The hook renders again when the window's size changes, for example on rotation, so the limit
  // of the content follows it: a height of 800 gives the list at most 360.
  const { height } = useWindowDimensions();
  // `methods` and `handleSubmit` must come from the same form, because the submitted values are
  // what the boxes have written into `methods`, in the shape { EUR: true, USD: false }.
  const { currencies, methods, handleSubmit, closeModal, disabledCurrency, buttonDisabled } =
    useUserWalletsListModal(id);
  return (
    <Modal onClose={closeModal}>
      <ModalHeader onClose={closeModal}>
        <Typography size="xl" align="center" kind="brand-color-2-500">
          {t('Add Currency')}
        </Typography>
      </ModalHeader>
      <ModalContent style={{ maxHeight: height * 0.45 }}>
        <Typography align="center" kind="primary-1-400">
          {t('Please select the currencies you prefer to use')}
        </Typography>
        <Form form={methods}>
          <View style={stylesBase.options}>
            {currencies.map(({ currency, label, icon }) => (
              <ValidatedCheckbox
                key={currency}
                name={currency}
                validateOptions={{ required: false }}
                // The active currency always keeps its wallet.
                disabled={currency === disabledCurrency}
                containerStyle={stylesBase.option}
              >
                <View style={stylesBase.label}>
                  <Typography strong>{label}</Typography>
                  {icon && <SvgUri uri={icon} width={20} height={20} />}
                </View>
              </ValidatedCheckbox>
            ))}
          </View>
        </Form>
      </ModalContent>
      <ModalFooter style={stylesBase.footer}>
        <Typography align="center" kind="primary-1-400">
          {t('Selected preferences can be changed at any time in the wallet settings menu')}
        </Typography>
        <Button text={t('Save')} disabled={buttonDisabled} onPress={handleSubmit} />
      </ModalFooter>
    </Modal>
  );
}

/**
 * Two options of 50% fill a row exactly. Only rowGap is set, because a gap between the columns
 * would make a pair wider than the row and wrap each option onto its own line.
 */
const stylesBase = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20, marginTop: 16 },
  option: { width: '50%' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  footer: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
});
