/*
 * Shows the wealth declaration as a form, or a spinner or a retry button while there are no
 * questions. The questions come from the store and decide what is rendered: without an occupation
 * list, that question is left out and the next heading takes its number. `usePollForm` holds the
 * answers, scrolls to errors and submits, while the server's errors come back into the same form
 * state that the fields and the button read. Once the declaration is submitted, the form stays
 * visible with disabled fields and without its button.
 */
import { useEffect } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { G } from '@/core/global/G';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Button } from '@/ui/button';
import { Busy, LoadingFailed, Spinner } from '@/ui/feedback';
import {
  FieldWithError,
  Form,
  isRequiredWithoutSpace,
  ValidatedCheckbox,
  ValidatedRadio,
  ValidatedSearchInput,
  ValidatedSelect,
} from '@/ui/form';
import { Typography } from '@/ui/typography';
import { EProfileNotificationNames, useProfileNotification } from '../../../notifications';
import { getVerification } from '../../actions';
import { EStatusWealthDeclaration, type VerificationDetails } from '../../records';
import { getVerificationDocumentSourceOfWealth, getVerificationStatus } from '../../selectors';
import { usePollForm } from './usePollForm';

export function VerificationSourceOfWealth() {
  const dispatch = useDispatch();
  const questions = useSelector(getVerificationDocumentSourceOfWealth);
  const hasFailed = useSelector(getVerificationStatus) === ERequestStatus.REJECTED;
  // Only the optional declaration is announced here. For a required one, `RequiredDeclaration`
  // shows its own notice, so a player never gets both for the same status.
  const isRecommended = useUserField('wealth_declaration') === EStatusWealthDeclaration.SHOW_NOT_MANDATORY;
  const showRecommendation = useProfileNotification(
    EProfileNotificationNames.profileWealthDeclarationRecommendedToFill,
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: shown only once, after mounting
  useEffect(() => {
    if (isRecommended) showRecommendation({ status: 'warning' });
  }, []);

  // Questions are checked before the failure, so that a rejected reload can't replace a form the
  // player is filling in while its questions are still in the store.
  if (questions) return <Declaration questions={questions} />;
  if (hasFailed) return <LoadingFailed retry={() => dispatch(getVerification())} />;
  // Also reached when the request succeeded but brought no questions. On the page for required
  // declarations, `useLoadQuestions` keeps asking for them meanwhile.
  return (
    <View style={stylesBase.waiting}>
      <Spinner />
    </View>
  );
}

function Declaration({ questions }: { questions: VerificationDetails }) {
  const { t } = useTranslation();
  // The player's country preselects both the place of birth and the nationality. Without one, the
  // empty string leaves them unselected.
  const { form, submit, createScrollTarget, isDisabledForm } = usePollForm(questions.user_country ?? '');
  const { errors, isSubmitting } = useFormState({ control: form.control });
  // Keeps the headings consecutive: income is 1, source is 2, and personal details are 4 after an
  // occupation question, or 3 without it.
  const personalDetailsHeadingNumber = questions.occupation_list ? 4 : 3;
  const countries = G.COUNTRIES_DATA.map(({ name, code }) => ({
    label: t(name),
    value: code,
  }));

  // Answers are stored by position, so the first one is 0. A check for truthiness would reject it;
  // only null means that nothing is chosen.
  const validateChoice = (position: number | null) => position !== null || t('*required field');
  // The value saved is the index in `answers`, not the text, so the options must keep the order in
  // which the server sent them. Sorting or filtering them here would submit a different answer
  // than the one the player sees.
  const renderChoice = (name: 'income' | 'source', title: string, answers: string[] = []) => (
    <View ref={createScrollTarget(name)} role="radiogroup" aria-label={title} style={stylesBase.question}>
      <Typography role="heading" strong>
        {title}
      </Typography>
      <FieldWithError name={name} isErrorAbove>
        {answers.map((answer, position) => (
          <ValidatedRadio
            key={answer}
            name={name}
            validateOptions={{ validate: validateChoice }}
            value={position}
            label={t(answer)}
            disabled={isDisabledForm}
          />
        ))}
      </FieldWithError>
    </View>
  );
  // The form keeps the country's code while the list shows its translated name, so the answer
  // doesn't depend on the language.
  const renderCountry = (name: 'birth_place' | 'nationality', label: string) => (
    <View ref={createScrollTarget(name)} style={stylesBase.row}>
      <Typography style={stylesBase.label}>{label}:</Typography>
      <ValidatedSelect
        name={name}
        stores="value"
        placeholder=""
        accessibilityLabel={label}
        options={countries}
        disabled={isDisabledForm}
        style={stylesBase.country}
      />
    </View>
  );

  // `submit` returns the promise of the save, so `isSubmitting` stays true until the server has
  // answered. The button starts enabled because an untouched form has no errors yet: the first
  // press validates all fields and scrolls to the topmost error.
  return (
    <Form form={form}>
      <Busy isBusy={isSubmitting} style={stylesBase.form}>
        {renderChoice(
          'income',
          `1. ${t('What is your annual income? This includes Salary, Bonuses, Dividends etc.')}`,
          questions.income,
        )}
        {renderChoice('source', `2. ${t('Please confirm your source of wealth')}:`, questions.source)}
        {questions.occupation_list && (
          <View ref={createScrollTarget('occupation')} style={[stylesBase.question, stylesBase.above]}>
            <Typography role="heading" strong>
              3. {t('Please select your occupation')}:
            </Typography>
            <ValidatedSearchInput
              name="occupation"
              accessibilityLabel={t('Please select your occupation')}
              optionsExternal={questions.occupation_list}
              endAdornmentIcon={{ name: 'search', size: 32 }}
              editable={!isDisabledForm}
              validateOptions={{
                // The form library takes true as valid and a string as the error text, so the
                // message is only created when the check fails.
                validate: (value) => isRequiredWithoutSpace(value) || isRequiredWithoutSpace.fieldCantBeEmpty(),
              }}
            />
          </View>
        )}
        <View style={stylesBase.question}>
          <Typography role="heading" strong>
            {personalDetailsHeadingNumber}. {t('Personal Details')}
          </Typography>
          <Typography>{t('As written on either your Driving License, Passport or National ID Card')}:</Typography>
          {renderCountry('birth_place', t('Place of Birth'))}
          {renderCountry('nationality', t('Nationality'))}
        </View>
        <View>
          {/* Not validated here: if the box is empty, the server returns an error for this field. */}
          <ValidatedCheckbox
            name="confirm"
            disabled={isDisabledForm}
            validateOptions={{ required: false }}
            style={stylesBase.confirm}
          >
            <Typography>
              {[
                // Not a mistake: the operator's text has two colons.
                `${t('I hereby declare and confirm that')}::`,
                t('I confirm all my personal details are correct;'),
                t('I am acting on my own behalf, and no transactions reflect requests from other parties;'),
                t('All funds I will be using in the casino have been derived from legitimate sources'),
                t('I have not been convicted by any court and barred from entering a casino'),
                t('I accept the Casino’s Terms and Conditions'),
              ].join('\n')}
            </Typography>
          </ValidatedCheckbox>
          {errors.confirm && <Typography kind="error-500">{t('*required field')}</Typography>}
        </View>
        {!isDisabledForm && (
          <Button
            kind="primary1"
            text={t('Submit')}
            disabled={Object.keys(errors).length > 0}
            onPress={submit}
            style={stylesBase.submit}
          />
        )}
      </Busy>
    </Form>
  );
}

/**
 * The waiting height equals the minimum height of the page in `SourceOfWealth`, so swapping one
 * spinner for the other doesn't move the layout.
 */
const stylesBase = StyleSheet.create({
  waiting: { height: 148 },
  form: { gap: 32, paddingTop: 8 },
  question: { gap: 12 },
  // The dropdown of occupations must cover the questions below.
  above: { zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { width: '40%' },
  country: { flex: 1, width: 'auto' },
  // Aligns the checkbox with the first line of its long label.
  confirm: { alignItems: 'flex-start' },
  submit: { width: 120, alignSelf: 'center' },
});
