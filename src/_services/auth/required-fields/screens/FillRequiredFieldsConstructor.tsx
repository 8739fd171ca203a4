/*
 * Renders a form whose inputs depend on what the player's account still lacks.
 * `useFillRequiredFieldsPageForm` gets the fields and their start values, creates the form with
 * them and attaches the kept values, server errors and rules to it. Submitting dispatches
 * `setRequiredFields`, and the saga's answer comes back through the store as a request status or
 * as field errors.
 */
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button } from '@/ui/button';
import { Preloader } from '@/ui/feedback';
import { Form, useFieldRows } from '@/ui/form';
import { Typography } from '@/ui/typography';
import { createRequiredFieldsData } from '../../registration/formData';
import { FieldRows } from '../../registration/screens/fields/FieldRows';
import { useFieldRules, useFormValidationTranslationFix } from '../../registration/screens/fields/useFieldRules';
import { setRequiredFields } from '../actions';
import { getFillRequiredFieldsRequestStatus } from '../selectors';
import { useFillRequiredFieldsConstructorFields } from './useFillRequiredFieldsConstructorFields';
import { useKeptValues } from './useKeptValues';
import { useRequiredFieldsErrors } from './useRequiredFieldsErrors';

/** Form for the missing account details of a signed-in player. */
export function FillRequiredFieldsConstructor() {
  const { fields, texts, methods, createScrollTarget, onSubmit } = useFillRequiredFieldsPageForm();
  // True from the start of `handleSubmit`, thus also during validation, until the promise of
  // `dispatchAndWait` settles. It belongs to this mount of the form, unlike the status in the
  // store.
  const { isSubmitting } = useFormState({ control: methods.control });
  // The player may have left the page during the request and returned.
  const isPending = useSelector(getFillRequiredFieldsRequestStatus) === ERequestStatus.PENDING;
  return (
    <Form form={methods} onSubmit={onSubmit}>
      <Typography kind="primary-1-400" align="center" style={stylesBase.header}>
        {texts.justFewClicksConstructor}
      </Typography>
      <FieldRows fields={fields} methods={methods} createScrollTarget={createScrollTarget} />
      <View style={stylesBase.buttonWrapper}>
        {isPending || isSubmitting ? <Preloader /> : <Button size="l" text={texts.signUpButton} onPress={onSubmit} />}
      </View>
    </Form>
  );
}

function useFillRequiredFieldsPageForm() {
  const dispatchAndWait = useDispatchAndWait();
  const { fields, texts, initialValues } = useFillRequiredFieldsConstructorFields();
  // The library's own focusing is off because `showField` brings the player to the invalid field.
  const methods = useForm({ mode: 'all', defaultValues: initialValues, shouldFocusError: false });
  const { createScrollTarget, showField } = useFieldRows(methods);
  useKeptValues(methods);
  useRequiredFieldsErrors(methods, showField);
  useFieldRules(methods, fields);
  useFormValidationTranslationFix(methods);

  // On failed validation, the first invalid field in display order is shown. If `fields` lists
  // `first_name` before `phone` and both have errors, `showField` gets `first_name`, whatever the
  // order of the keys in `errors`.
  return {
    fields,
    texts,
    methods,
    createScrollTarget,
    onSubmit: methods.handleSubmit(
      (values) => dispatchAndWait(setRequiredFields(createRequiredFieldsData(values))),
      (errors) => showField(fields.map(({ opts }) => opts.name).find((name) => errors[name])),
    ),
  };
}

const stylesBase = StyleSheet.create({
  header: { marginVertical: 24 },
  buttonWrapper: { marginVertical: 30, alignItems: 'center' },
});
