import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import dayjs from 'dayjs';
import type { ReactElement } from 'react';
import { type FieldValues, type UseFormReturn, useForm } from 'react-hook-form';
import { Provider } from 'react-redux';
import { ValidatedBirthDay } from '@/_services/auth/registration/screens/fields/ValidatedBirthDay';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ValidatedPhoneInput } from '@/ui/phone-input';
import {
  Form,
  SERVER_ERROR,
  ValidatedCheckbox,
  ValidatedInput,
  ValidatedMaskInput,
  ValidatedPassword,
  ValidatedRadio,
  ValidatedSearchInput,
  ValidatedSelect,
} from '.';

const state = {
  initData: { phoneIsoExclude: [], remoteCountryCode: 'BR' },
  registration: { fieldsValues: {} },
};
const store = configureStore({ reducer: () => state });
const agreement = 'I agree';

let form: UseFormReturn<FieldValues>;

interface SampleProps {
  mode?: 'onChange' | 'all';
  onSubmit?: () => void;
  children: ReactElement | ReactElement[];
}

function Sample({ mode = 'onChange', onSubmit, children }: SampleProps) {
  form = useForm<FieldValues>({ criteriaMode: 'all', mode });
  return (
    <Provider store={store}>
      <Form form={form} onSubmit={onSubmit}>
        {children}
      </Form>
    </Provider>
  );
}

const type = (text: string) => () => fireEvent.changeText(screen.getByPlaceholderText('field'), text);
const press = (text: string) => () => fireEvent.press(screen.getByText(text));

/** Waits for the form's validation. */
const validated = () => act(async () => {});

const options = [
  { label: 'Brazil', value: 'br' },
  { label: 'Canada', value: 'ca' },
];
const chooseBrazil = () => {
  fireEvent.press(screen.getByRole('combobox'));
  press('Brazil')();
};

const renderedJson = () => JSON.stringify(screen.toJSON());
const isMarked = (kind: 'success-500' | 'error-500') =>
  renderedJson().includes(`"borderColor":"${THEME.colors[kind]}"`);

interface Member {
  control: (rules?: object | null) => ReactElement;
  give: () => unknown;
  value: unknown;
  showsValid?: boolean;
  showsInvalid?: boolean;
  /** Errors without a message only change the border. */
  showsBareError?: boolean;
}

const common = (validateOptions?: object | null) => ({ name: 'field', validateOptions });

describe.each<[string, Member]>([
  [
    'ValidatedInput',
    {
      control: (rules) => <ValidatedInput {...common(rules)} placeholder="field" />,
      give: type('Ada'),
      value: 'Ada',
      showsValid: true,
    },
  ],
  [
    'ValidatedPassword',
    {
      control: (rules) => <ValidatedPassword {...common(rules)} placeholder="field" />,
      give: type('secret'),
      value: 'secret',
      showsInvalid: false,
    },
  ],
  [
    'ValidatedCheckbox',
    {
      control: (rules) => <ValidatedCheckbox {...common(rules)}>{agreement}</ValidatedCheckbox>,
      give: press(agreement),
      value: true,
      showsBareError: false,
    },
  ],
  [
    'ValidatedPhoneInput',
    {
      control: (rules) => <ValidatedPhoneInput {...common(rules)} placeholder="field" />,
      give: type('+55'),
      value: '+55',
    },
  ],
  [
    'ValidatedBirthDay',
    {
      control: (rules) => <ValidatedBirthDay {...common(rules)} placeholder="field" />,
      give: () => {
        fireEvent.press(screen.getByLabelText('field'));
        press('Ok')();
      },
      value: dayjs().subtract(18, 'year').format('DD/MM/YYYY'),
    },
  ],
  [
    'ValidatedSelect',
    {
      control: (rules) => <ValidatedSelect {...common(rules)} options={options} />,
      give: chooseBrazil,
      value: 'Brazil',
      showsValid: true,
    },
  ],
  [
    'ValidatedSelect that stores the value',
    {
      control: (rules) => <ValidatedSelect {...common(rules)} options={options} stores="value" />,
      give: chooseBrazil,
      value: 'br',
      showsValid: true,
    },
  ],
  [
    'ValidatedMaskInput',
    {
      control: (rules) => <ValidatedMaskInput {...common(rules)} mask="a9a 9a9" placeholder="field" />,
      give: type('k1a0b-1'),
      value: 'k1a 0b1',
      showsValid: true,
    },
  ],
  [
    'ValidatedSearchInput',
    {
      control: (rules) => (
        <ValidatedSearchInput
          {...common(rules)}
          placeholder="field"
          optionsExternal={{ Technology: ['Engineer'], Education: ['Teacher'] }}
        />
      ),
      give: () => {
        type('E')();
        screen.getByText('--- Education ---');
        type('ENG')();
        expect(screen.queryByText('--- Education ---')).toBeNull();
        press('Engineer')();
      },
      value: 'Engineer',
      showsValid: true,
    },
  ],
  [
    'ValidatedSearchInput without options',
    {
      control: (rules) => <ValidatedSearchInput {...common(rules)} placeholder="field" />,
      give: type('Baker'),
      value: 'Baker',
      showsValid: true,
    },
  ],
])('%s', (_, { control, give, value, showsValid = false, showsInvalid = true, showsBareError = showsInvalid }) => {
  test('shows a failed rule, and passes the value to the form', async () => {
    renderWithProviders(<Sample>{control({ required: 'Fill it in' })}</Sample>);
    await act(() => form.trigger());
    expect(screen.getByText('Fill it in')).toBeTruthy();
    expect(isMarked('error-500')).toBe(showsInvalid);

    give();
    await validated();
    expect(form.getValues('field')).toBe(value);
    expect(screen.queryByText('Fill it in')).toBeNull();
    expect([isMarked('success-500'), isMarked('error-500')]).toEqual([showsValid, false]);
  });

  test('is required by default, without a message, and has no rules with null', async () => {
    renderWithProviders(<Sample>{control()}</Sample>);
    await act(() => form.trigger());
    expect(form.getFieldState('field').invalid).toBe(true);
    expect(isMarked('error-500')).toBe(showsBareError);

    screen.unmount();
    renderWithProviders(<Sample>{control(null)}</Sample>);
    await act(async () => form.setError('field', { message: 'Taken' }));
    give();
    await validated();
    expect([isMarked('success-500'), isMarked('error-500')]).toEqual([false, false]);
  });
});

test('a radio button sets its value and unchecks the others', async () => {
  renderWithProviders(
    <Sample>
      <ValidatedRadio name="gift" value="casino" label="Casino" />
      <ValidatedRadio name="gift" value="sport" label="Sport" />
    </Sample>,
  );
  const checked = () => screen.getAllByRole('radio').map(({ props }) => props.accessibilityState.checked);
  press('Casino')();
  await validated();
  expect(checked()).toEqual([true, false]);
  press('Sport')();
  await validated();
  expect(checked()).toEqual([false, true]);
  expect(form.getValues('gift')).toBe('sport');
  expect(form.getFieldState('gift').isDirty).toBe(false);
});

test('an error of the server stays until the field changes', async () => {
  renderWithProviders(
    <Sample mode="all">
      <ValidatedInput name="field" placeholder="field" />
    </Sample>,
  );
  type('Nowhere')();
  await validated();
  await act(async () => form.setError('field', { type: SERVER_ERROR, message: 'No such city' }));
  fireEvent(screen.getByPlaceholderText('field'), 'blur');
  await validated();
  screen.getByText('No such city');
  type('Lund')();
  await validated();
  expect(screen.queryByText('No such city')).toBeNull();
});

test('showAllErrors shows all failed rules', async () => {
  const rules = { minLength: { value: 4, message: 'Too short' }, pattern: { value: /\d/, message: 'No digit' } };
  renderWithProviders(
    <Sample>
      <ValidatedInput name="field" placeholder="field" showAllErrors validateOptions={rules} />
    </Sample>,
  );
  type('ab')();
  await validated();
  expect(screen.getByText('Too short, No digit')).toBeTruthy();
});

test('a field can convert between its text and the form’s value', async () => {
  renderWithProviders(
    <Sample>
      <ValidatedInput
        name="field"
        placeholder="field"
        defaultValue={500}
        transformInput={(value) => String(Number(value) / 100)}
        transformOutput={(text) => Number.parseInt(text, 10) * 100}
      />
    </Sample>,
  );
  const field = () => screen.getByPlaceholderText('field');
  expect(field().props.value).toBe('5');
  type('7.50')();
  await validated();
  expect(field().props.value).toBe('7.50');
  expect(form.getValues('field')).toBe(700);
  fireEvent(field(), 'blur');
  expect(field().props.value).toBe('7');
});

test('changing a field doesn’t render the others', async () => {
  const renderOther = jest.fn(String);
  renderWithProviders(
    <Sample>
      <ValidatedInput name="field" placeholder="field" />
      <ValidatedInput name="other" transformInput={renderOther} />
    </Sample>,
  );
  renderOther.mockClear();
  type('a')();
  await validated();
  type('')();
  await validated();
  expect(form.getFieldState('field').invalid).toBe(true);
  expect(renderOther).not.toHaveBeenCalled();
});

it('keeps the cursor in place when a masked text is edited in the middle', () => {
  renderWithProviders(
    <Sample>
      <ValidatedMaskInput name="field" mask="999.999.999-99" placeholder="field" />
    </Sample>,
  );
  const field = () => screen.getByPlaceholderText('field');
  type('11144477735')();
  const cursorAt = (end: number) =>
    fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: end, end } } });

  // Deletes the fourth digit and types another one.
  cursorAt(5);
  type('111.44.777-35')();
  expect(field().props).toMatchObject({ value: '111.447.773-5', selection: { start: 3, end: 3 } });
  type('1115.447.773-5')();
  expect(field().props).toMatchObject({ value: '111.544.777-35', selection: { start: 5, end: 5 } });
  cursorAt(5);
  expect(field().props.selection).toBeUndefined();
});

it('clears the search text when the form is reset', async () => {
  renderWithProviders(
    <Sample>
      <ValidatedSearchInput name="field" placeholder="field" optionsExternal={{ Technology: ['Engineer'] }} />
    </Sample>,
  );
  type('eng')();
  press('Engineer')();
  await validated();
  await act(() => form.reset({ field: '' }));
  expect(screen.getByPlaceholderText('field').props.value).toBe('');
});

it('accepts an option followed by a space or typed without its accents', async () => {
  renderWithProviders(
    <Sample>
      <ValidatedSearchInput
        name="field"
        placeholder="field"
        optionsExternal={{ Technology: ['Civil', 'Civil engineer', 'Métallurgiste'] }}
      />
    </Sample>,
  );
  type('civil ')();
  await validated();
  expect(form.getValues('field')).toBe('Civil');
  expect(screen.getByPlaceholderText('field').props.value).toBe('Civil ');
  type('Civil e')();
  press('Civil engineer')();
  await validated();
  expect(form.getValues('field')).toBe('Civil engineer');
  type('metal')();
  screen.getByText('Métallurgiste');
  type('metallurgiste')();
  await validated();
  expect(form.getValues('field')).toBe('Métallurgiste');
});
