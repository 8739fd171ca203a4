import { Trans } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { UserNotification } from '@/_services/user/records';
import {
  getInitDataDefaultLangSelector,
  getInitDataSportServiceSelector,
  getIsMobileSelector,
} from '@/core/init-data/selectors';
import { useLang } from '@/core/language/hooks';
import type { ByLang } from '@/core/media/types';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { settings as appSettings } from '@/core/settings';
import { ExternalLink, Link } from '@/ui/typography';
import { AlertButton } from '../AlertButton';
import { AlertText } from '../AlertText';
import { CloseNotification } from '../CloseNotification';
import { Notification } from '../Notification';
import type { AlertProps } from '../types';
import { useLeaveModal } from '../useLeaveModal';
import { useSystemNotificationClose } from './notifications';

export function InfoGreatBritan({ id }: AlertProps) {
  const close = useSystemNotificationClose(id);
  const { selfExclusionService: url } = appSettings;
  return (
    <Notification kind="warning" withIcon onIconPress={close}>
      <AlertText>
        <Trans
          i18nKey={
            'To self-exclude from participating online gambling companies licensed in Great Britain go to\u00a0<1>{{url}}</1>'
          }
          values={{ url }}
          components={{ 1: <ExternalLink kind="secondary-17" url={url} /> }}
        />
      </AlertText>
    </Notification>
  );
}

export function DocumentsRequiredAlert({ id }: AlertProps) {
  const close = useSystemNotificationClose(id);
  const leaveModal = useLeaveModal();
  const leave = () => {
    close();
    leaveModal();
  };
  return (
    <Notification kind="warning" withIcon onIconPress={close}>
      <AlertText>
        <Trans
          i18nKey="Adventurer! It looks like we are missing some vital verification documents from you. Contact Customer Support via live chat or upload the missing documents here <1>link</1>"
          components={{ 1: <Link kind="secondary-17" onPress={leave} to="/account/profile/verification" /> }}
        />
      </AlertText>
    </Notification>
  );
}

/** A message from the operator, received as a realtime event. */
export function WsAlert({ id, status, settings }: AlertProps<Partial<UserNotification>>) {
  const close = useSystemNotificationClose(id);
  const lang = useLang() ?? '';
  const defaultLang = useSelector(getInitDataDefaultLangSelector) ?? '';
  const target = useTargetUrl(settings);

  const pick = (texts?: ByLang<string> | null) => texts?.[lang] || texts?.[defaultLang];
  const text = unescapeHtml(pick(settings.text));
  const label = unescapeHtml(pick(settings.button_text));
  if (!text) return <CloseNotification />;

  return (
    <Notification
      kind={status}
      withIcon
      onIconPress={close}
      button={label && <AlertButton text={label} onPress={close} to={target} />}
    >
      <AlertText>{text}</AlertText>
    </Notification>
  );
}

/** URL that the button opens. For sports events, it is relative to the sportsbook's URL and the same on all devices. */
function useTargetUrl({ event, button_url, m_button_url }: Partial<UserNotification>) {
  const sport = useSelector(getInitDataSportServiceSelector)?.url;
  const isMobile = useSelector(getIsMobileSelector);
  if (event?.type === 'sport' && sport) return `${sport}${button_url || ''}`;
  if (!button_url && !m_button_url) return undefined;
  // If there is only a URL for the other kind of device, the button opens the home page.
  return (isMobile ? m_button_url : button_url) || '/';
}
