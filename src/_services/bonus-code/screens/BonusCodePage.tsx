/*
 * Shows a form with a single field for a bonus code and dispatches the activation. The form and
 * the button share the same `submit`, so react-hook-form collects the value in both cases before
 * the action is dispatched.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button } from '@/ui/button';
import { Form, ValidatedInput } from '@/ui/form';
import { getActivateBonusCode } from '../actions';
import { BonusCodeIcon } from './BonusCodeIcon';

export function BonusCodePage() {
  const { t } = useTranslation();
  const dispatchAndWait = useDispatchAndWait();
  const form = useForm({ defaultValues: { bonusCode: '' } });
  const submit = form.handleSubmit(({ bonusCode }) => {
    if (!bonusCode) return;
    const activation = dispatchAndWait(getActivateBonusCode(bonusCode));
    // Clears the field at once instead of after the response, so a refused code has to be typed
    // again. The action already holds its own copy of the string and isn't affected.
    form.reset();
    // The button is busy until this promise resolves.
    return activation;
  });

  return (
    <View style={stylesBase.page}>
      <BonusCodeIcon />
      <Form form={form} onSubmit={submit}>
        <ValidatedInput
          name="bonusCode"
          autoCorrect={false}
          // No rules: `submit` ignores an empty field without an error message.
          validateOptions={null}
          placeholder={t('Enter your code')}
          style={stylesBase.input}
        />
      </Form>
      <Button text={t('Submit')} onPress={submit} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { alignItems: 'center', gap: 30, paddingVertical: 24 },
  input: { width: 220 },
});
