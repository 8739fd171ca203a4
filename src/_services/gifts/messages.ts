import { useTranslation } from 'react-i18next';

/** The words of gifts and bonuses. */
export function useGiftMessages() {
  const { t } = useTranslation();
  return {
    ATTENTION: t('ATTENTION!'),
    PleaseConfirmYourMail: t('Please confirm your e-mail'),
    AccordingToTheBonus: (currency: string, maxbet: string, minCoeff: string, maxCoeff: string) =>
      t(
        'According to the bonus wagering rules you can not bet more than {{currency}} {{maxbet}} and have a ratio from {{minCoeff}} to {{maxCoeff}}.',
        { currency, maxbet, minCoeff, maxCoeff },
      ),
  };
}
