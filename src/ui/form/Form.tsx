import { type ReactNode, useEffect, useState } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn, useFormState } from 'react-hook-form';
import { FieldChain, FieldChainContext } from './FieldChain';

interface FormProps<Values extends FieldValues, Context, Output> {
  form: UseFormReturn<Values, Context, Output>;
  /** Called by "done" on the keyboard in the last text field. */
  onSubmit?: () => void;
  /** Set this if the form replaces a button, so that the keyboard focus isn't lost. */
  autoFocus?: boolean;
  children?: ReactNode;
}

/**
 * Provides a form to the controls inside it, and connects its text fields by the keyboard's "next" button.
 *
 *     const form = useForm<SignIn>();
 *     const submit = form.handleSubmit(signIn);
 *     return (
 *       <Form form={form} onSubmit={submit}>
 *         <ValidatedInput name="login" />
 *         <ValidatedPassword name="password" />
 *         <Button text={t('Sign In')} onPress={submit} />
 *       </Form>
 *     );
 */
export function Form<Values extends FieldValues, Context, Output>({
  form,
  onSubmit,
  autoFocus = false,
  children,
}: FormProps<Values, Context, Output>) {
  const [chain] = useState(() => new FieldChain());
  useEffect(() => {
    if (autoFocus) chain.focusFirst();
  }, [autoFocus, chain]);
  const { isSubmitting } = useFormState({ control: form.control });
  return (
    <FormProvider {...form}>
      <FieldChainContext value={{ chain, onSubmit: isSubmitting ? undefined : onSubmit }}>{children}</FieldChainContext>
    </FormProvider>
  );
}
