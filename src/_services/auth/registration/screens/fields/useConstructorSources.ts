import { useSelector } from 'react-redux';
import { getGlobalRecord } from '@/core/global/globalRecord';
import { useTranslation } from '@/core/i18n/useTranslation';
import { ECurrency } from '@/core/init-data/codes';
import { EInitDataRegulation } from '@/core/init-data/enums';
import {
  getDefaultCurrencySelector,
  getInitDataAllowedAgeSelector,
  getInitDataCurrencyListSelector,
  getInitDataCurrentCountryIso,
  getInitDataRegulationSelector,
} from '@/core/init-data/selectors';
import type { RegistrationTranslations } from '../../messages';
import type { RegistrationConstructor } from '../../records';
import { type FieldSources, getCustomProps } from './constructorFormFields';
import { useBackendCheck } from './useBackendCheck';

interface Form {
  isForPlayer: boolean;
  texts: RegistrationTranslations;
  plan?: RegistrationConstructor | null;
}

/** Collects the data from which the form's fields are created. */
export function useConstructorSources({ isForPlayer, texts, plan }: Form): FieldSources {
  const { t } = useTranslation();
  const { backendCheck } = useBackendCheck();
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  const defaultCurrency = useSelector(getDefaultCurrencySelector);
  const currencyList = useSelector(getInitDataCurrencyListSelector);
  return {
    isForPlayer,
    texts,
    backendCheck,
    isOntario,
    countries: getGlobalRecord()?.COUNTRIES_DATA ?? [],
    currentCountry: useSelector(getInitDataCurrentCountryIso),
    defaultCurrency: plan?.currency_preset ?? (isOntario ? ECurrency.CAD : defaultCurrency),
    currencyList: plan?.CURRENCY_LIST ?? currencyList ?? [],
    allowedAge: useSelector(getInitDataAllowedAgeSelector),
    translate: t,
    ...getCustomProps(plan),
  };
}
