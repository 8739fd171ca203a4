/*
 * Renders the two notices that need more than a text: one links to the page of the limit that may
 * be raised, the other asks for an answer to the reality check. `feature.ts` registers both as
 * notification components. Each gets its `id` from the notification system and makes its own close
 * function from it.
 */
import { Trans } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getIsMaltaSelector } from '@/core/init-data/selectors';
import { AlertButton } from '@/system/notifications/AlertButton';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { useLeaveModal } from '@/system/notifications/useLeaveModal';
import { Link } from '@/ui/typography';
import { useRealityCheckMessages } from './messages';
import { useResponsibleGamingNotificationClose } from './notifications';
import type { RealityCheckData } from './records';
import { RealityCheckText, useRealityCheckAnswers } from './screens/RealityCheckText';

export function LimitsIncreaseSpendLimitAlert({ id }: AlertProps) {
  const close = useResponsibleGamingNotificationClose(id);
  const leaveModal = useLeaveModal();
  // Under the Malta regulation, the notice leads to the deposit limits.
  const limitsPage = useSelector(getIsMaltaSelector) ? 'deposit-limits' : 'spending-limits';
  // The key `1` in `components` stands for the tag `<1>` in the text. A translation has to keep
  // that tag, or the link is lost.
  return (
    <Notification kind="warning" withIcon onIconPress={close}>
      <AlertText>
        <Trans
          i18nKey="You may now <1>increase</1> your spend limit!"
          components={{
            1: <Link kind="secondary-17" onPress={leaveModal} to={`/account/profile/limits/${limitsPage}`} />,
          }}
        />
      </AlertText>
    </Notification>
  );
}

/** Shown instead of `GameRealityCheckModal` if `isMobile` of init data is false. Open until the player answers. */
export function GameRealityCheckAlert({ id, settings }: AlertProps<{ realityCheckData?: RealityCheckData }>) {
  const { keepPlaying, takeBreak } = useRealityCheckMessages();
  // The answers get the close function of this notice, so an answer can also remove it.
  const answers = useRealityCheckAnswers(useResponsibleGamingNotificationClose(id));
  const buttons = (
    <View style={stylesBase.buttons}>
      <AlertButton text={takeBreak} onPress={answers.takeBreak} />
      <AlertButton text={keepPlaying} onPress={answers.keepPlaying} />
    </View>
  );
  // No `onIconPress` is passed here, unlike in the notice above: the player is meant to choose an
  // answer. The figures are optional, because the prompt can open before the server has sent them.
  return (
    <Notification kind="warning" button={buttons}>
      <AlertText>
        <RealityCheckText
          data={settings.realityCheckData}
          onHistoryPress={answers.seeHistory}
          linkKind="secondary-17"
        />
      </AlertText>
    </Notification>
  );
}

const stylesBase = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 8 } });
