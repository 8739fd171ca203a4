import { useContext, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useEffectOn } from '@/core/useEffectOn';
import type { RegistrationConstructor } from '../../records';
import { getRegistrationConstructorFormSelector, getRegistrationFieldsValues } from '../../selectors';
import { RegistrationPageContext } from '../RegistrationContext';
import { filterConstructorForm } from './constructorFormFields';
import { useConstructorSources } from './useConstructorSources';

/** Returns the steps of both registration types, or none until the configuration is loaded. */
export function useRegistrationConstructorFields() {
  const { translations: texts } = useContext(RegistrationPageContext);
  const config = useSelector(getRegistrationConstructorFormSelector);
  const sources = useConstructorSources({ isSignedIn: false, texts, config });
  const emailFields = filterConstructorForm(config?.form?.email ?? [], sources);
  const phoneFields = filterConstructorForm(config?.form?.phone ?? [], sources);

  // Without a currency field the server chooses the currency.
  const hasCurrencyField = [...emailFields, ...phoneFields].flat().some(({ opts }) => opts.name === 'currency');
  useDefaultCurrency(hasCurrencyField ? sources.defaultCurrency : undefined, config);

  return { emailFields, phoneFields };
}

/** Selects the default currency whenever the configuration has changed. */
function useDefaultCurrency(defaultCurrency?: string, config?: RegistrationConstructor | null) {
  const { setValues } = useContext(RegistrationPageContext);
  const isSelected = Boolean(useSelector(getRegistrationFieldsValues).currency?.value);
  const previousConfig = useRef(config);

  const selectDefault = () => {
    // Compares the contents, since each refetch stores a new object. An equal one must not reset the visitor's choice.
    const isNew = JSON.stringify(previousConfig.current) !== JSON.stringify(config);
    previousConfig.current = config;
    if (defaultCurrency && (isNew || !isSelected)) setValues('currency', { value: defaultCurrency });
  };
  // `isSelected` changes when the form is reset: the default is then selected again.
  useEffectOn(selectDefault, config, defaultCurrency, isSelected);
}
