import type { ReactNode } from 'react';
import { ServerHtml } from '@/ui/html';
import { Link, Typography } from '@/ui/typography';
import { EAuthModalNames, useAuthModal } from '../../../modals';
import type { RegistrationTranslations } from '../../messages';

/** Texts of the consent checkboxes. */
export const TermsText = ({ html }: { html: string }) => <ServerHtml html={html} kind="primary-1-400" />;

export const PromoText = ({ children }: { children: ReactNode }) => (
  <Typography kind="primary-1-400">{children}</Typography>
);

export function OntarioText({ texts: { termsLabelOntario, thisList } }: { texts: RegistrationTranslations }) {
  const showList = useAuthModal(EAuthModalNames.confirmOntarioTermsModal);
  const text = `${termsLabelOntario}\u00A0`;
  return (
    <Typography kind="primary-1-400">
      {text}
      <Link onPress={() => showList()}>{thisList}</Link>
    </Typography>
  );
}
