import { type ReactNode, useEffect, useState } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn, useFormState } from 'react-hook-form';
import { FieldChain, FieldChainContext } from './FieldChain';

interface FormProps<Values extends FieldValues, Context, Output> {
  form: UseFormReturn<Values, Context, Output>;
  /** What "done" on the keyboard does in the last text field. */
  onSubmit?: () => void;
  /** For a form that opens in the place of the button that was pressed: the focus would be lost with that. */
  autoFocus?: boolean;
  children?: ReactNode;
}

/**
 * Gives the controls within it their form, and leads the keyboard's "next" through its text fields.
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
