// All pages of signing in and up.
export { CreateNewPasswordPage } from './CreateNewPasswordPage';
export { EmailConfirmationPage } from './EmailConfirmationPage';
export { FillRequiredFieldsPage } from './FillRequiredFieldsPage';
export { LoginPage } from './LoginPage';
export { RecoveryPassword } from './RecoveryPassword';
export { RegistrationPage } from './RegistrationPage';
