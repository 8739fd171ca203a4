import { useUserIsLogged } from '@/_services/user/hooks';
import { ConfirmRegistrationPhone } from '../../phone-confirmation/screens/ConfirmRegistrationPhone';
import { RegistrationContextWrapper } from '../../registration/screens/RegistrationContext';
import { PageHeading } from '../../screens/PageHeading';
import { usePhoneToConfirm } from '../hooks';
import { useFillRequiredFieldsConstructorTranslationMessages } from '../messages';
import { FillRequiredFieldsConstructor } from './FillRequiredFieldsConstructor';

/** Shows the form for missing account details, or for the SMS code once the server requires one. */
export function FillRequiredFieldsDefault() {
  // The heading repeats the text of the form's button.
  const { signUpButton: heading } = useFillRequiredFieldsConstructorTranslationMessages();
  const phoneToConfirm = usePhoneToConfirm();
  const isLogged = useUserIsLogged();

  if (phoneToConfirm) {
    return (
      <RegistrationContextWrapper>
        <ConfirmRegistrationPhone {...phoneToConfirm} />
      </RegistrationContextWrapper>
    );
  }
  // Players who have to confirm their e-mail address first are signed out until they do. A modal asks them to confirm.
  if (!isLogged) return null;
  return (
    <>
      <PageHeading>{heading}</PageHeading>
      <FillRequiredFieldsConstructor />
    </>
  );
}
