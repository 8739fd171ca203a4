/*
 * Tells a player which verifications are missing for a payout and leads to the page where they can
 * be completed. The codes from the settings serve twice: each becomes a line of the list, and the
 * first one also decides which page opens. The close control and the button share one handler, so
 * both lead to that page.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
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
  const { t } = useTranslation();
  const close = useCashierModalClose(id);
  const { user_docs: codes, purses_list: purses } = settings;
  // Only the reason about unconfirmed purses gets details: purses "A" and "B" add " A, B" to its
  // text. With an empty list, the reason stands alone, without a trailing space. A code with no
  // known reason falls back to an empty key, so `t` never receives undefined.
  const getReason = (code: string) => {
    const reason = t(UNAPPROVED_REASONS[code] ?? '');
    const isAboutPurses = code === ECashierPayoutHintErrorUserDocs.UNCONFIRMED_PURSES && purses.length > 0;
    return isAboutPurses ? `${reason} ${purses.join(', ')}` : reason;
  };
  // Closes the modal before navigating, so that it doesn't stay over the new page. The order of
  // `user_docs` matters here, since only its first code picks the page.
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
              <Typography>{`- ${getReason(code)}`}</Typography>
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

const stylesBase = StyleSheet.create({ content: { gap: 8 } });
