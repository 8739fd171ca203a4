/*
 * Shows the reminder with links to the limits page and to the information on fund protection. The
 * button doesn't close the modal: it dispatches the acceptance, and the modal closes once the
 * store reports the reminder as accepted. The link to the limits closes it directly, without
 * accepting.
 */
import { useEffect, useEffectEvent } from 'react';
import { Trans } from 'react-i18next';
import { useSelector } from 'react-redux';
import { acceptRGReminderAction } from '@/_services/user/actions';
import { getUserReminderPopupSelector } from '@/_services/user/selectors';
import { getInitDataProjectLabelSelector } from '@/core/init-data/selectors';
import { go } from '@/core/routing/history';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { settings } from '@/core/settings';
import { Paragraph, SupportAddress } from '@/system/modals/system/components/Paragraph';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import { Link, Typography } from '@/ui/typography';
import { useReminderMessages } from '../messages';
import { useResponsibleGamingModalClose } from '../modals';

/** Reminder of the responsible-gaming tools. It comes back until the player accepts it. */
export function ResponsibleGamingReminderModal({ id }: ModalProps) {
  // `responsibleGaming` and `clickHere` are inserted into the long texts as values, so these link
  // words are translated on their own.
  const { title, responsibleGaming, clickHere, understood } = useReminderMessages();
  const dispatchAndWait = useDispatchAndWait();
  const close = useResponsibleGamingModalClose(id);
  const domain = useSelector(getInitDataProjectLabelSelector);
  // Comes from the store rather than from the button's promise, so an acceptance that doesn't
  // reach the store leaves the modal open.
  const isAccepted = useSelector(getUserReminderPopupSelector);

  // An effect event calls the latest `close` without being a dependency. Otherwise, a new `close`
  // function would run the effect again.
  const closeModal = useEffectEvent(close);
  // Also runs after the first render, so a modal that opens when the reminder is already accepted
  // closes at once.
  useEffect(() => {
    if (isAccepted) closeModal();
  }, [isAccepted]);

  // Closes first, so that the modal doesn't cover the limits page. Nothing is dispatched here, so
  // the reminder still counts as not accepted.
  const openLimits = () => {
    close();
    go('/account/profile/limits');
  };

  // The numbers in `components` match the tags in the texts. In the first text, 1 is the link and
  // 2 is the bold style that all the tool names share.
  return (
    <Modal>
      <ModalHeader>{title}</ModalHeader>
      <ModalContent>
        <Paragraph>
          <Trans
            i18nKey="To make sure you stay in control whilst on your quest, we just wanted to give you a quick reminder that you can access your <1>{{responsibleGaming}}</1> Tools at any time. You can use these tools to set your <2>Deposit Limits</2> and help manage your spending or set a <2>Reality Check</2> to remind you when you’ve playing for a certain amount of time. If you feel that you’re spending too much time on the site, then you can use the <2>Take a Break</2> tool to catch your breath. If you want to stop on a more permanent basis then you can also choose to <2>Self-Exclude</2> from the site."
            values={{ responsibleGaming }}
            components={{ 1: <Link underline={false} onPress={openLimits} />, 2: <Typography strong /> }}
          />
        </Paragraph>
        <Paragraph>
          <Trans
            i18nKey="We also wanted to remind you how we handle the funds in your Account. {{domain}} keeps your cash in bank accounts that are separate to those of the Company accounts. This means that whilst efforts have been made to safeguard your money, the funds are not protected and there is no guarantee that any funds would be repaid in the event of insolvency. <1>{{clickHere}}</1> for more information on the levels of fund segregation."
            values={{ domain, clickHere }}
            components={{ 1: <Link to={settings.fundsProtection} isExternal /> }}
          />
        </Paragraph>
        <Paragraph>
          <Trans
            i18nKey="If you need any assistance, please contact our Customer Support Team at <1></1> or use the live chat feature."
            components={{ 1: <SupportAddress /> }}
          />
        </Paragraph>
      </ModalContent>
      <ModalFooter>
        <Button text={understood} onPress={() => dispatchAndWait(acceptRGReminderAction())} />
      </ModalFooter>
    </Modal>
  );
}
