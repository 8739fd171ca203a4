import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { IconBox } from '@/ui/icon-box';

/** Info button that opens the details of a promotion. */
export function PromoCardInfo({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <ButtonBox accessibilityLabel={t('Information')} onPress={onPress}>
      <IconBox icon="information" size="s" kind="info" radial />
    </ButtonBox>
  );
}
