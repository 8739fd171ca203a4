/*
 * Puts together the privacy form from its e-mail, anonymity and SMS parts. `usePrivacyForm`
 * supplies the form methods, and `Form` hands them to the fields, which bind by name. Two feature
 * flags decide which e-mail part appears and whether the anonymity part does.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/ui/button';
import { Busy } from '@/ui/feedback';
import { Form } from '@/ui/form';
import { usePrivacyPageTranslationMessages } from '../../profileTranslationMessages';
import { AnonSettings } from './AnonSettings';
import { EmailSubscription } from './EmailSubscription';
import { EmailSubscriptionShort } from './EmailSubscriptionShort';
import { SmsSubscription } from './SmsSubscription';
import { usePrivacyForm } from './usePrivacyForm';

export function PrivacyForm() {
  const { saveButtonText } = usePrivacyPageTranslationMessages();
  // `isSaving` covers both the reload before a save and the save itself, so the form stays busy
  // throughout.
  const { methods, onSubmit, canSave, isSaving, anonymityEnabled, shortPrivacyForm, isDisabled } = usePrivacyForm();
  return (
    <Form form={methods}>
      <Busy isBusy={isSaving} style={stylesBase.form}>
        {/* The short form has its own rules for disabled switches. */}
        {shortPrivacyForm ? <EmailSubscriptionShort /> : <EmailSubscription isDisabled={isDisabled} />}
        {anonymityEnabled && <AnonSettings />}
        <SmsSubscription />
        <Button text={saveButtonText} disabled={!canSave} onPress={onSubmit} />
      </Busy>
    </Form>
  );
}

const stylesBase = StyleSheet.create({ form: { gap: 32, paddingVertical: 16 } });
