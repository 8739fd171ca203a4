import { StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { List, ListItem } from '@/ui/list';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useCashierTranslations } from '../../messages';
import { useCashierModalClose } from '../../modals';
import type { MissingVerifications } from '../../records';
import { ECashierPayoutHintErrorUserDocs, getUrl, UNAPPROVED_REASONS } from '../../verificationCodes';

/** Lists the verifications that a large payout needs. Closing the modal opens the page for the first one. */
export function CashierPayoutRequestCheckUserProfileOnThreshold({ id, settings }: ModalProps<MissingVerifications>) {
  const { dearPlayer, missingInfo, tapToFinish, completeVerification } = useCashierTranslations();
  const close = useCashierModalClose(id);
  const codes = settings.user_docs;
  const openVerification = () => {
    close();
    go(getUrl(codes[0]));
  };
  return (
    <Modal onClose={openVerification}>
      <ModalHeader>{`${dearPlayer},`}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Typography align="center">{`${missingInfo}:`}</Typography>
        <List>
          {codes.map((code) => (
            <ListItem key={code}>
              <Typography>{`- ${getReason(code, settings.purses_list)}`}</Typography>
            </ListItem>
          ))}
        </List>
        <Typography align="center">{`${tapToFinish}!`}</Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={completeVerification} onPress={openVerification} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

function getReason(code: string, purses: MissingVerifications['purses_list']) {
  const reason = UNAPPROVED_REASONS[code] ?? '';
  const isAboutPurses = code === ECashierPayoutHintErrorUserDocs.UNCONFIRMED_PURSES && purses.length;
  return isAboutPurses ? `${reason} ${purses.join(', ')}` : reason;
}

const stylesBase = StyleSheet.create({ content: { gap: 8 } });
