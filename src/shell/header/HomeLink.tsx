import { useTranslation } from '@/core/i18n/useTranslation';
import { useGo } from '@/core/routing/hooks';
import { ButtonBox } from '@/ui/button';
import { Logo } from './Logo';

/** The logo, which leads home. */
export function HomeLink({ short }: { short?: boolean }) {
  const { t } = useTranslation();
  const go = useGo();
  return (
    <ButtonBox accessibilityRole="link" accessibilityLabel={t('Home')} onPress={() => go('/')}>
      <Logo short={short} />
    </ButtonBox>
  );
}
