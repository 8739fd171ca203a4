import { useSelector } from 'react-redux';
import { G } from '@/core/global/G';
import { ECurrency } from '@/core/init-data/codes';
import { EInitDataRegulation } from '@/core/init-data/enums';
import {
  getDefaultCurrencySelector,
  getInitDataAllowedAgeSelector,
  getInitDataCurrencyListSelector,
  getInitDataCurrentCountryIso,
  getInitDataRegulationSelector,
} from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import type { RegistrationTranslations } from '../../messages';
import type { RegistrationConstructor } from '../../records';
import { type FieldSources, getCustomProps } from './constructorFormFields';
import { useBackendCheck } from './useBackendCheck';

interface Options {
  isSignedIn: boolean;
  texts: RegistrationTranslations;
  config?: RegistrationConstructor | null;
}

/** Returns the data from which `constructorFormFields` creates the form's controls. */
export function useConstructorSources({ isSignedIn, texts, config }: Options): FieldSources {
  const { t } = useTranslation();
  const { backendCheck } = useBackendCheck();
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  const brandCurrency = useSelector(getDefaultCurrencySelector);
  const brandCurrencies = useSelector(getInitDataCurrencyListSelector);
  const currencyList = config?.CURRENCY_LIST ?? brandCurrencies ?? [];
  const defaultCurrency = config?.currency_preset ?? (isOntario ? ECurrency.CAD : brandCurrency);
  return {
    isSignedIn,
    texts,
    backendCheck,
    isOntario,
    countries: G.COUNTRIES_DATA,
    currentCountry: useSelector(getInitDataCurrentCountryIso),
    // If the list doesn't contain the default currency, the first one is preselected.
    defaultCurrency: currencyList.find((code) => code === defaultCurrency) ?? currencyList[0] ?? defaultCurrency,
    currencyList,
    allowedAge: useSelector(getInitDataAllowedAgeSelector),
    translate: t,
    onlyCountries: getCustomProps(config).onlyCountries,
  };
}
