import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Link, Typography } from '@/ui/typography';
import { useCashierTranslations } from '../../messages';
import { ERROR_TITLES, getUrl } from '../../verificationCodes';
import {
  type HintKind,
  HintList,
  HintMessage,
  HintMessageAction,
  HintMessageFooter,
  HintMessageHeader,
  HintMessageIcon,
} from './HintMessage';

export interface HintProps {
  status: HintKind;
  /** One string per line. */
  title?: string[];
  text?: string;
  /** How long a payout usually takes, as "hours:minutes:seconds". */
  time?: string;
  /** Codes of the missing verifications. */
  documents?: string[];
  /** Codes of all verifications that a payout needs. */
  allowedDocuments?: string[];
}

/** Card above the cashier page about the next payout: what blocks it, a warning, or the available amount. */
export function Hint({ status, title = [], text, time, documents = [], allowedDocuments = [] }: HintProps) {
  const { t } = useTranslation();
  const { learnMore, payoutRules, verifyNow, hours, min, sec } = useCashierTranslations();
  const iconKind = status === 'default' ? 'error' : status;
  // The icon "small" is an exclamation mark.
  const icon = status === 'success' ? 'checkmark' : 'small';
  const units = [hours, min, sec];
  const needsVerification = documents.length > 0;
  return (
    <HintMessage
      kind={status}
      role="status"
      aside={
        <HintMessageIcon kind={iconKind}>
          <Icon name={icon} size={18} color="secondary-17" />
        </HintMessageIcon>
      }
    >
      <HintMessageHeader>
        {title.map((line) => (
          <Typography key={line} strong kind={status === 'default' ? 'primary-1-400' : `${status}-500`}>
            {line}
          </Typography>
        ))}
      </HintMessageHeader>
      {needsVerification && (
        <HintList
          items={allowedDocuments.map((code) => ({
            text: t(ERROR_TITLES[code] ?? ''),
            error: documents.includes(code),
          }))}
        />
      )}
      {text && <Typography>{text}</Typography>}
      {time && (
        <Typography kind="success-500">
          {time
            .split(':')
            .map((part, index) => `${part} ${units[index] ?? ''}`)
            .join(' ')}
        </Typography>
      )}
      <HintMessageFooter>
        <Typography size="sm">
          {`${learnMore} `}
          <Link kind="info-500" underline={false} to="/termsandconditions#anchor-payout-rules">
            {payoutRules}
          </Link>
        </Typography>
      </HintMessageFooter>
      {needsVerification && (
        <HintMessageAction>
          <Button size="s" text={verifyNow} onPress={() => go(getUrl(documents[0]))} />
        </HintMessageAction>
      )}
    </HintMessage>
  );
}
