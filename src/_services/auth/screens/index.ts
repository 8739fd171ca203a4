// All sign-in and registration pages.
export { CreateNewPasswordPage } from './CreateNewPasswordPage';
export { EmailConfirmationPage } from './EmailConfirmationPage';
export { FillRequiredFieldsPage } from './FillRequiredFieldsPage';
export { LoginPage } from './LoginPage';
export { RecoveryPassword } from './RecoveryPassword';
export { RegistrationPage } from './RegistrationPage';
