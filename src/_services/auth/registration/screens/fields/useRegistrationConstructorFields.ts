import { useContext, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useEffectOn } from '@/core/useEffectOn';
import { getRegistrationConstructorFormSelector, getRegistrationFieldsValues } from '../../selectors';
import { RegistrationPageContext } from '../RegistrationContext';
import { filterConstructorForm } from './constructorFormFields';
import { useConstructorSources } from './useConstructorSources';

export function useRegistrationConstructorFields() {
  const { translations: texts } = useContext(RegistrationPageContext);
  const config = useSelector(getRegistrationConstructorFormSelector);
  const sources = useConstructorSources({ isSignedIn: false, texts, config });
  const emailFields = filterConstructorForm(config?.form?.email ?? [], sources);
  const phoneFields = filterConstructorForm(config?.form?.phone ?? [], sources);

  // Without a currency field, the server chooses the currency.
  const hasCurrencyField = [...emailFields, ...phoneFields].flat().some(({ opts }) => opts.name === 'currency');
  useDefaultCurrency(hasCurrencyField ? sources.defaultCurrency : undefined, sources.currencyList);

  return { emailFields, phoneFields };
}

function useDefaultCurrency(defaultCurrency: string | undefined, currencyList: string[]) {
  const { setValues } = useContext(RegistrationPageContext);
  const currency = useSelector(getRegistrationFieldsValues).currency?.value;
  // The list may change with the language.
  const isOffered = [defaultCurrency, ...currencyList].some((code) => code === currency);
  const previousDefault = useRef(defaultCurrency);

  const selectDefault = () => {
    const isChosen = isOffered && currency !== previousDefault.current;
    previousDefault.current = defaultCurrency;
    if (defaultCurrency && !isChosen) setValues('currency', { value: defaultCurrency });
  };
  // Selects the default again after the form was reset.
  useEffectOn(selectDefault, defaultCurrency, isOffered);
}
