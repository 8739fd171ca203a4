import { useContext } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Busy } from '@/ui/feedback';
import { Form, isRequiredWithoutSpace, SERVER_ERROR, ValidatedPassword } from '@/ui/form';
import { TextField } from '@/ui/labelled-field';
import { Link, Typography } from '@/ui/typography';
import { Captcha } from '../../captcha/screens';
import SendRecaptcha from '../../captcha/screens/SendRecaptcha';
import { getCaptchaActive, getCaptchaRequestStatus } from '../../captcha/selectors';
import { NextButton } from '../../registration/screens/NextButton';
import { PageHeading } from '../../screens/PageHeading';
import { SocialNetworks } from '../../social-networks/screens/SocialNetworks';
import { useLoginPageTranslations } from '../messages';
import { getLoginRequestStatus } from '../selectors';
import { EmailInput } from './EmailInput';
import { EmailOrPhone } from './EmailOrPhone';
import { FitToPlay } from './FitToPlay';
import { LoginContext } from './LoginContext';
import { useLoginForm } from './useLoginForm';
import { useLoginResponses } from './useLoginResponses';

export function LoginForm() {
  const texts = useLoginPageTranslations();
  // With `isLumo`, players can also sign in by phone number or through a social network.
  const { isLumo } = useSelector(getInitDataFeaturesSelector).auth;
  const { isPurePage } = useContext(LoginContext);
  const { methods, onSubmit, submitCode, isOntario } = useLoginForm();
  useLoginResponses(methods, submitCode);

  const { isValid, isSubmitting, errors } = useFormState({ control: methods.control });
  // The player can retry if only the login has a server error, such as too many attempts.
  const canSubmit = isValid || (errors.login?.type === SERVER_ERROR && !errors.password);
  const isPending = useSelector(getLoginRequestStatus) === ERequestStatus.PENDING;
  const isCaptchaLoading = useSelector(getCaptchaRequestStatus) === ERequestStatus.PENDING;
  const isReady = canSubmit && !isSubmitting && !isCaptchaLoading;
  // Set while the server requires reCAPTCHA.
  const [, recaptcha] = useSelector(getCaptchaActive);

  // "Pure" pages are written by the brand.
  const openPage = (page: string) =>
    isPurePage ? go(`/pure-${page}`, { state: { otherwise: `/${page}` } }) : go(`/${page}`);

  return (
    <Form form={methods} onSubmit={isPending ? undefined : onSubmit}>
      <View style={stylesBase.form}>
        <PageHeading>{texts.signIn}</PageHeading>
        {isLumo && <SocialNetworks title={texts.or} />}
        {recaptcha && <SendRecaptcha type="user_login" siteKey={recaptcha.googleCaptchaKey} />}
        <Busy isBusy={isPending} style={stylesBase.fields}>
          <TextField
            label={isLumo ? texts.labelLogin : ''}
            render={() => (isLumo ? <EmailOrPhone /> : <EmailInput />)}
          />
          <TextField
            label={isLumo ? texts.labelPassword : ''}
            render={() => (
              <ValidatedPassword
                name="password"
                // Always in English.
                accessibilityLabel="password"
                placeholder={texts.labelPassword}
                autoComplete="current-password"
                validateOptions={{
                  validate: (value) => isRequiredWithoutSpace(value) || isRequiredWithoutSpace.fieldCantBeEmpty(),
                }}
              />
            )}
          />
        </Busy>
        <Link onPress={() => openPage('recovery-password')}>{texts.passwordReset}</Link>
        {isOntario && <FitToPlay />}
        <Captcha />
        <NextButton
          text={texts.signIn}
          isReady={isReady}
          isBusy={isPending}
          // Shows why the button is disabled if Ontario's box isn't ticked.
          onPress={isReady ? onSubmit : () => methods.trigger('ontario_fit')}
        />
        {isPurePage && (
          <View style={stylesBase.signUp}>
            <Typography transforms="uppercase">{texts.or}</Typography>
            <Button kind="primary1" size="l" text={texts.signUp} onPress={() => openPage('registration')} />
          </View>
        )}
      </View>
    </Form>
  );
}

const stylesBase = StyleSheet.create({
  form: { width: '100%', maxWidth: 480, paddingHorizontal: 8, paddingTop: 32, paddingBottom: 24, gap: 20 },
  fields: { gap: 20 },
  signUp: { alignItems: 'center', gap: 20 },
});
