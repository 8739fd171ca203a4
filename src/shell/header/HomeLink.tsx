/*
 * Wraps the logo in a button that goes to `/`. It is announced as a link named "Home", since the
 * logo is given no label.
 */
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { ButtonBox } from '@/ui/button';
import { Logo } from './Logo';

/** The logo, linked to the home page. */
export function HomeLink({ short }: { short?: boolean }) {
  const { t } = useTranslation();
  return (
    <ButtonBox accessibilityRole="link" accessibilityLabel={t('Home')} onPress={() => go('/')}>
      <Logo short={short} />
    </ButtonBox>
  );
}
