import { useContext, useEffect, useEffectEvent, useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/state';
import type { FieldError } from '@/core/http/serverTexts';
import { ERegistrationTypes } from '@/core/init-data/enums';
import { history } from '@/core/routing/history';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import {
  clearRegistrationErrorsAction,
  clearShouldConfirmUserPhoneAction,
  getRegistrationConstructorAction,
  startRegistrationAction,
  updateRegistrationFields,
} from '../actions';
import { getRegistrationPartner } from '../firstPage';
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

/** Handles the registration steps: navigation, submission, and the server's errors. */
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

  const { otherErrors, forgetOtherErrors } = useServerErrors(registrationFields);
  useRequiredPhoneConfirmation(phone);

  const correctStep = useEffectEvent(() => history.replace({ search: `${getNewStepQuery(1)}` }));
  useEffect(() => {
    if (step < 1) correctStep();
  }, [step]);

  const handleNext = async (values: FieldValues) => {
    const stored = getRegistrationFieldsValues(getState());
    const typed = Object.entries(values).map(([name, value]) => [name, { value: value ?? stored[name]?.value }]);
    const answers = { ...stored, ...Object.fromEntries(typed) };
    dispatch(updateRegistrationFields(answers));
    forgetOtherErrors();

    if (!isLoaded) {
      dispatch(getRegistrationConstructorAction(partner));
    } else if (step < registrationFields.length) {
      goToNextStep();
    } else {
      // Leaves out the e-mail address if the visitor has switched to registration by phone, and vice versa.
      const meant = namesOf(registrationFields);
      const sent = { ...answers };
      for (const name of namesOf([...emailFields, ...phoneFields])) {
        if (!meant.includes(name)) delete sent[name];
      }
      await dispatchAndWait(
        startRegistrationAction(createRegistrationData(sent, { type: regType, partner, isUsernameDisabled })),
      );
    }
  };

  return {
    step,
    phone,
    userId,
    isLoaded,
    registrationFields,
    otherErrors,
    handleNext,
    handleChange: (name: string, value: unknown) => setValues(name, { value }),
    handleBack: () => {
      dispatch(clearShouldConfirmUserPhoneAction());
      goToPrevStep();
    },
    handleBackPhoneConfirmation: () => {
      dispatch(clearShouldConfirmUserPhoneAction());
      goToStep(1);
    },
  };
}

const namesOf = (steps: FieldEntry[][]) => steps.flat().map(({ opts }) => opts.name);

/** Stores the server's errors with the fields' values, and opens the first step that has one. */
function useServerErrors(steps: FieldEntry[][]) {
  const dispatch = useDispatch();
  const { goToStep } = useRegistrationPageQueries();
  const errors = useSelector(getRegistrationErrorsSelector);
  const answers = useSelector(getRegistrationFieldsValues);
  /** Errors that belong to no field. */
  const [otherErrors, setOtherErrors] = useState<string[]>([]);

  const show = useEffectEvent((errors: FieldError[]) => {
    const wrong = errors.map(({ field, error }) => ({ name: toFormField(field), error }));
    const stepOf = (name: string) => steps.findIndex((fields) => fields.some(({ opts }) => opts.name === name));

    const corrected = Object.fromEntries(wrong.map(({ name, error }) => [name, { ...answers[name], error }]));
    dispatch(updateRegistrationFields({ ...answers, ...corrected }));
    dispatch(clearRegistrationErrorsAction());
    setOtherErrors(wrong.filter(({ name }) => stepOf(name) < 0).map(({ error }) => error));

    const first = Math.min(...wrong.map(({ name }) => stepOf(name)).filter((index) => index >= 0));
    if (first < steps.length - 1) goToStep(first + 1);
  });
  useEffect(() => {
    if (errors.length) show(errors);
  }, [errors]);
  useEffect(() => () => void dispatch(clearRegistrationErrorsAction()), [dispatch]);

  return { otherErrors, forgetOtherErrors: () => setOtherErrors([]) };
}

/** Opens the step for the SMS code when the server requires one. */
function useRequiredPhoneConfirmation(shownPhone?: string) {
  const dispatch = useDispatch();
  const { goToSignUpByPhoneWithPhoneQuery } = useRegistrationPageQueries();
  const confirmation = useSelector(getRegistrationPhoneConfirmSelector);

  const follow = useEffectEvent(({ phone, userId }: PhoneConfirmation) => {
    if (phone !== shownPhone) {
      goToSignUpByPhoneWithPhoneQuery({ phone, userId });
      dispatch(clearRegistrationErrorsAction());
    }
    dispatch(clearShouldConfirmUserPhoneAction());
  });
  useEffect(() => {
    if (confirmation) follow(confirmation);
  }, [confirmation]);
}
