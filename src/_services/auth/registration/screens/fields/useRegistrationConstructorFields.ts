import { useContext, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useOnChange } from '@/core/useOnChange';
import type { RegistrationConstructor } from '../../records';
import { getRegistrationConstructorFormSelector, getRegistrationFieldsValues } from '../../selectors';
import { RegistrationPageContext } from '../RegistrationContext';
import { filterConstructorForm } from './constructorFormFields';
import { useConstructorSources } from './useConstructorSources';

/** The steps of both kinds of registration; none until the server's plan of the form is there. */
export function useRegistrationConstructorFields() {
  const { translations: texts } = useContext(RegistrationPageContext);
  const plan = useSelector(getRegistrationConstructorFormSelector);
  const sources = useConstructorSources({ isForPlayer: false, texts, plan });
  const emailFields = filterConstructorForm(plan?.form?.email ?? [], sources);
  const phoneFields = filterConstructorForm(plan?.form?.phone ?? [], sources);

  // Where nobody is asked, the server chooses.
  const asksForCurrency = [...emailFields, ...phoneFields].flat().some(({ opts }) => opts.name === 'currency');
  useDefaultCurrency(asksForCurrency ? sources.defaultCurrency : undefined, plan);

  return { emailFields, phoneFields };
}

/** A new plan puts its own currency in the place of what was chosen; the same one, loaded again, does not. */
function useDefaultCurrency(defaultCurrency?: string, plan?: RegistrationConstructor | null) {
  const { setValues } = useContext(RegistrationPageContext);
  const isChosen = Boolean(useSelector(getRegistrationFieldsValues).currency?.value);
  const known = useRef(plan);

  const preset = () => {
    const isNew = JSON.stringify(known.current) !== JSON.stringify(plan);
    known.current = plan;
    if (defaultCurrency && (isNew || !isChosen)) setValues('currency', { value: defaultCurrency });
  };
  // A form that was emptied begins with the default again.
  useOnChange(preset, plan, defaultCurrency, isChosen);
}
