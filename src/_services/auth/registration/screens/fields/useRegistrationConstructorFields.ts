import { useContext, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useOnChange } from '@/core/useOnChange';
import type { RegistrationConstructor } from '../../records';
import { getRegistrationConstructorFormSelector, getRegistrationFieldsValues } from '../../selectors';
import { RegistrationPageContext } from '../RegistrationContext';
import { filterConstructorForm } from './constructorFormFields';
import { useConstructorSources } from './useConstructorSources';

/** Returns the steps of both registration types, or none until the configuration is loaded. */
export function useRegistrationConstructorFields() {
  const { translations: texts } = useContext(RegistrationPageContext);
  const plan = useSelector(getRegistrationConstructorFormSelector);
  const sources = useConstructorSources({ isForPlayer: false, texts, plan });
  const emailFields = filterConstructorForm(plan?.form?.email ?? [], sources);
  const phoneFields = filterConstructorForm(plan?.form?.phone ?? [], sources);

  // Without a currency field the server chooses the currency.
  const asksForCurrency = [...emailFields, ...phoneFields].flat().some(({ opts }) => opts.name === 'currency');
  useDefaultCurrency(asksForCurrency ? sources.defaultCurrency : undefined, plan);

  return { emailFields, phoneFields };
}

/** Selects the default currency whenever the configuration has changed. */
function useDefaultCurrency(defaultCurrency?: string, plan?: RegistrationConstructor | null) {
  const { setValues } = useContext(RegistrationPageContext);
  const isChosen = Boolean(useSelector(getRegistrationFieldsValues).currency?.value);
  const known = useRef(plan);

  const preset = () => {
    const isNew = JSON.stringify(known.current) !== JSON.stringify(plan);
    known.current = plan;
    if (defaultCurrency && (isNew || !isChosen)) setValues('currency', { value: defaultCurrency });
  };
  // Selects the default again after the form was reset.
  useOnChange(preset, plan, defaultCurrency, isChosen);
}
