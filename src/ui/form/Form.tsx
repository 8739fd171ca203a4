import { type ReactNode, useState } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn, useFormState } from 'react-hook-form';
import { FieldChain, FieldChainContext } from './FieldChain';

interface FormProps<Values extends FieldValues, Context, Output> {
  form: UseFormReturn<Values, Context, Output>;
  /** What "done" on the keyboard does in the last text field. */
  onSubmit?: () => void;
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
  children,
}: FormProps<Values, Context, Output>) {
  const [chain] = useState(() => new FieldChain());
  const { isSubmitting } = useFormState({ control: form.control });
  return (
    <FormProvider {...form}>
      <FieldChainContext value={{ chain, onSubmit: isSubmitting ? undefined : onSubmit }}>{children}</FieldChainContext>
    </FormProvider>
  );
}
