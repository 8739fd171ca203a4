/*
 * Switches between the address as pressable text and an input for a new one. The state and the
 * rules come from `useEmailChangerForm`, which works on the surrounding form's values, so this
 * component has to be rendered inside that `Form`. Opening the editor also makes
 * `EmailConfirmation` hide its code input, as both read `showEmailEditor`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { ValidatedInput } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { useEmailConfirmationTranslationMessages } from '../messages';
import { useEmailChangerForm } from './useEmailChangerForm';

/** Shows the address that the code was sent to, and lets the player change it. */
export function EmailChanger({ defaultEmail }: { defaultEmail: string }) {
  const { t } = useTranslation();
  const { email, clickToChange, confirmText, cancelText } = useEmailConfirmationTranslationMessages();
  // `findError` gives the server's message only for the address that was rejected: typing another
  // one removes the error, and typing the rejected one again brings it back while the store still
  // holds it.
  const { showEmailEditor, enableEmailEditor, submitEmail, resetEmail, findError } = useEmailChangerForm(defaultEmail);

  // Without an address the hook opens the editor by itself, and the cancel button is left out,
  // since there is nothing to return to.
  if (!showEmailEditor) {
    return (
      <Typography align="center">
        <Typography strong kind="secondary-17" onPress={enableEmailEditor}>
          {defaultEmail}
        </Typography>{' '}
        ({clickToChange})
      </Typography>
    );
  }
  return (
    <View style={stylesBase.editor}>
      <ValidatedInput
        name="email"
        accessibilityLabel={email}
        placeholder={email}
        autoComplete="email"
        autoCorrect={false}
        autoFocus
        hideAdornment
        validateOptions={{ validate: (value) => t(findError(value)) || true }}
        // Keeps the keyboard open, and the error visible.
        submitBehavior="submit"
        onSubmitEditing={submitEmail}
        style={stylesBase.input}
      />
      <ButtonBox accessibilityLabel={confirmText} hitSlop={6} onPress={submitEmail}>
        <Icon name="checkmark-success" size={32} color="success-500" />
      </ButtonBox>
      {defaultEmail !== '' && (
        <ButtonBox accessibilityLabel={cancelText} hitSlop={6} onPress={resetEmail}>
          <Icon name="checkmark-error" size={32} color="error-500" />
        </ButtonBox>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  editor: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center', gap: 12 },
  input: { width: '60%' },
});
