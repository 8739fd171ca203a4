import { useContext, useEffect, useEffectEvent } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/state';
import { ServerErrorException } from '@/core/http/exceptions';
import { type FieldError, joinTexts } from '@/core/http/serverTexts';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { history } from '@/core/routing/history';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useEffectOn, useLayoutEffectOn } from '@/core/useEffectOn';
import { ignoreRepeatedPress } from '@/platform/repeatedPress';
import { errorNotice } from '@/system/notifications/system';
import { changeQuery } from '../../query';
import {
  clearRegistrationErrorsAction,
  clearShouldConfirmUserPhoneAction,
  getRegistrationConstructorAction,
  startRegistrationAction,
  updateRegistrationFields,
} from '../actions';
import { getRegistrationPartner } from '../firstBundle';
import { createRegistrationData } from '../formData';
import { toFormField } from '../formFields';
import { useGetRegistrationSearchParams, useRegistrationPageQueries } from '../hooks';
import {
  getRegistrationConstructorFormSelector,
  getRegistrationErrorsSelector,
  getRegistrationFieldsValues,
  getRegistrationPhoneConfirmSelector,
} from '../selectors';
import type { PhoneConfirmation } from '../types';
import type { FieldEntry } from './fields/constructorFormFields';
import { useRegistrationConstructorFields } from './fields/useRegistrationConstructorFields';
import { RegistrationPageContext } from './RegistrationContext';

export function useRegistrationByConstructorForm() {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const { getState } = useStore<RootState>();
  const { isUsernameDisabled, setValues } = useContext(RegistrationPageContext);
  const { phone, userId, regType } = useGetRegistrationSearchParams();
  const { step, getNewStepQuery, goToStep, goToNextStep, goToPrevStep } = useRegistrationPageQueries();
  const { emailFields, phoneFields } = useRegistrationConstructorFields();
  const registrationFields = regType === ERegistrationTypes.PHONE ? phoneFields : emailFields;

  const partner = useSelector(getRegistrationPartner);
  const isLoaded = Boolean(useSelector(getRegistrationConstructorFormSelector));

  useRegistrationErrors(registrationFields, goToStep);
  useRequiredPhoneConfirmation(phone);

  // Visitors can edit the URL, so the step can be negative.
  useEffect(() => {
    if (step < 1) history.replace({ search: `${getNewStepQuery(1)}` });
  }, [step, getNewStepQuery]);
  useReturnToMissingValues(registrationFields[0]);

  // A second tap on "Next" would otherwise submit the new step's empty fields.
  useLayoutEffectOn(ignoreRepeatedPress, step);

  const handleNext = async (values: FieldValues) => {
    const storedValues = getRegistrationFieldsValues(getState());
    // The form has no value for a field that the visitor hasn't changed.
    const stepValues = Object.entries(values).map(([name, value]) => [
      name,
      { value: value ?? storedValues[name]?.value },
    ]);
    const formValues = { ...storedValues, ...Object.fromEntries(stepValues) };
    dispatch(updateRegistrationFields(formValues));

    if (!isLoaded) {
      dispatch(getRegistrationConstructorAction(partner));
    } else if (step < registrationFields.length) {
      goToNextStep();
    } else {
      const currentNames = getFieldNames(registrationFields);
      const fieldsToSend = { ...formValues };
      // Leaves out the e-mail address if the visitor has switched to registration by phone, and vice versa. Other values
      // are sent even if only the other form has a field for them, such as the country.
      for (const name of ['email', 'phone']) {
        if (!currentNames.includes(name)) delete fieldsToSend[name];
      }
      await dispatchAndWait(
        startRegistrationAction(createRegistrationData(fieldsToSend, { type: regType, partner, isUsernameDisabled })),
      );
    }
  };

  return {
    step,
    phone,
    userId,
    isLoaded,
    registrationFields,
    handleNext,
    handleChange: (name: string, value: unknown) => setValues(name, { value }),
    handleBack: goToPrevStep,
    handleBackPhoneConfirmation: () => goToStep(1),
  };
}

/**
 * Goes back to the first step if its e-mail address or phone number is missing: a reload keeps the step in the URL, but
 * not the values.
 */
function useReturnToMissingValues(firstStep: FieldEntry[] = []) {
  const { step, phone, regType = ERegistrationTypes.EMAIL } = useGetRegistrationSearchParams();
  const login = useSelector(getRegistrationFieldsValues)[regType]?.value;
  const isAsked = firstStep.some(({ opts }) => opts.name === regType);

  const goBack = () => {
    if (step < 2 || phone || !isAsked || login) return;
    // One step at a time, so that `replace` goes back in the history instead of repeating a page.
    history.replace({ search: `${changeQuery({ step: step > 2 ? step - 1 : undefined })}` });
  };
  useEffectOn(goBack, step, isAsked);
}

const getFieldNames = (steps: FieldEntry[][]) => steps.flat().map(({ opts }) => opts.name);

function useRegistrationErrors(steps: FieldEntry[][], goToStep: (step: number) => void) {
  const dispatch = useDispatch();
  const errors = useSelector(getRegistrationErrorsSelector);
  const formValues = useSelector(getRegistrationFieldsValues);

  const showErrors = useEffectEvent((errors: FieldError[]) => {
    const fieldErrors = errors.map(({ field, error }) => ({ name: toFormField(field), error }));

    const fieldsWithErrors = Object.fromEntries(
      fieldErrors.map(({ name, error }) => [name, { ...formValues[name], error }]),
    );
    dispatch(updateRegistrationFields({ ...formValues, ...fieldsWithErrors }));
    dispatch(clearRegistrationErrorsAction());
    const formNames = getFieldNames(steps);
    const otherErrors = fieldErrors.filter(({ name }) => !formNames.includes(name)).map(({ error }) => error);
    if (otherErrors.length) dispatch(errorNotice(new ServerErrorException(joinTexts(otherErrors, '\n'))));

    const firstInvalidStep = steps.findIndex((fields) => fields.some(({ opts }) => opts.name in fieldsWithErrors));
    // The form is sent from the last step, so errors of the last step are visible already.
    if (firstInvalidStep >= 0 && firstInvalidStep < steps.length - 1) goToStep(firstInvalidStep + 1);
  });
  useEffect(() => {
    if (errors.length) showErrors(errors);
  }, [errors]);
  useEffect(() => () => void dispatch(clearRegistrationErrorsAction()), [dispatch]);
}

function useRequiredPhoneConfirmation(phoneInUrl?: string) {
  const dispatch = useDispatch();
  const { goToSignUpByPhoneWithPhoneQuery } = useRegistrationPageQueries();
  const confirmation = useSelector(getRegistrationPhoneConfirmSelector);

  const openConfirmation = useEffectEvent(({ phone, userId }: PhoneConfirmation) => {
    // After a sign-in with an unconfirmed phone, the URL already contains the phone.
    if (phone !== phoneInUrl) goToSignUpByPhoneWithPhoneQuery({ phone, userId });
    dispatch(clearShouldConfirmUserPhoneAction());
  });
  useEffect(() => {
    if (confirmation) openConfirmation(confirmation);
  }, [confirmation]);
}
