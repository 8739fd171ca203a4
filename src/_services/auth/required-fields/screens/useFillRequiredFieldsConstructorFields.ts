/*
 * Works out which inputs the constructor form shows and what they start with. The names come from
 * `getMissingFields`, and the shared registration sources turn them into form fields. Currency and
 * country are matched against the offered lists first, since the record may hold values that the
 * inputs can't show.
 */
import { useSelector } from 'react-redux';
import { useUser, useUserField } from '@/_services/user/hooks';
import { getOnlyProfileCountryPhones } from '@/_services/user/selectors';
import { constructorFormFields } from '../../registration/screens/fields/constructorFormFields';
import { useConstructorSources } from '../../registration/screens/fields/useConstructorSources';
import { getRegistrationConstructorFormSelector } from '../../registration/selectors';
import { useFillRequiredFieldsConstructorTranslationMessages } from '../messages';
import { getMissingFields } from '../missingFields';

export function useFillRequiredFieldsConstructorFields() {
  const player = useUser();
  const texts = useFillRequiredFieldsConstructorTranslationMessages();
  const countries = useSelector(getOnlyProfileCountryPhones);
  // Without a registration config, the profile countries supply the phone codes.
  const config = useSelector(getRegistrationConstructorFormSelector) ?? (countries && { geo_phone_codes: countries });
  const sources = useConstructorSources({ isSignedIn: true, texts, config });

  const recordedCurrency = useUserField('currency');
  // The record may contain a currency that isn't offered.
  const currency = sources.currencyList.find((code) => code === recordedCurrency) ?? sources.defaultCurrency;
  const fields = getMissingFields(player).flatMap((name) => constructorFormFields(name, sources));
  // The record may contain the country's name instead of its code.
  const country = useUserField('address_country');
  // Either spelling leads to the code: `Germany` and `DE` both give `DE`. An unknown country gives
  // `undefined`, which is dropped below.
  const address_country = sources.countries.find(({ name, code }) => country === name || country === code)?.code;
  // The consent to promotions is never preselected.
  const values = { ...player, currency, address_country, subscribed: false };
  // Only displayed fields get a start value. `undefined` and empty strings are left out, while
  // `false` stays.
  return {
    texts,
    fields,
    initialValues: Object.fromEntries(
      fields
        .map(({ opts: { name } }) => [name, values[name as keyof typeof values]])
        .filter(([, value]) => value !== undefined && value !== ''),
    ),
  };
}
