import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { useGameCurrencyChangerButton } from './useGameCurrencyChangerButton';

/** Opens the selection of the game currency. `showForce` shows the button on any page. */
export function GameCurrencyChangerButton({ showForce }: { showForce?: boolean }) {
  const { t } = useTranslation();
  const { showSportCurrencyChanger, handleSelectGameCurrency } = useGameCurrencyChangerButton(showForce);
  if (!showSportCurrencyChanger) return null;
  return (
    <ButtonBox accessibilityLabel={t('Game currency')} onPress={() => handleSelectGameCurrency({})}>
      <Icon name="currency-settings" size={26} color="secondary-17" />
    </ButtonBox>
  );
}
