import { ConfirmRegistrationPhone } from '@/_services/auth/phone-confirmation/screens/ConfirmRegistrationPhone';
import { RegistrationContextWrapper } from '@/_services/auth/registration/screens/RegistrationContext';
import { PageHeading } from '@/_services/auth/screens/PageHeading';
import { useUserIsLogged } from '@/_services/user/hooks';
import { usePhoneToConfirm } from '../hooks';
import { useFillRequiredFieldsConstructorTranslationMessages } from '../messages';
import { FillRequiredFieldsConstructor } from './FillRequiredFieldsConstructor';

export function FillRequiredFieldsDefault() {
  const { signUpButton } = useFillRequiredFieldsConstructorTranslationMessages();
  const phoneToConfirm = usePhoneToConfirm();
  const isLogged = useUserIsLogged();

  if (phoneToConfirm) {
    return (
      <RegistrationContextWrapper>
        <ConfirmRegistrationPhone {...phoneToConfirm} />
      </RegistrationContextWrapper>
    );
  }
  if (!isLogged) return null;
  return (
    <>
      <PageHeading>{signUpButton}</PageHeading>
      <FillRequiredFieldsConstructor />
    </>
  );
}
