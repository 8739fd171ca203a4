import { useTranslation } from 'react-i18next';
import { historyInstance } from '@/core/routing/history';
import { useMakeUrl } from '@/core/routing/hooks';
import { ButtonBox } from '@/ui/button';
import { Logo } from './Logo';

/** The logo, which leads home. */
export function HomeLink({ short }: { short?: boolean }) {
  const { t } = useTranslation();
  const { makeUrl } = useMakeUrl();
  return (
    <ButtonBox
      accessibilityRole="link"
      accessibilityLabel={t('Home')}
      onPress={() => historyInstance.instance.push(makeUrl({ to: '/' }))}
    >
      <Logo short={short} />
    </ButtonBox>
  );
}
