/*
 * Checks the phone field at two levels: reading, formatting and country search as plain functions
 * in tables of cases, then the whole field rendered inside a form and a store. The rendered tests
 * type text or pick a country, then compare the text that the field shows with the value that the
 * form holds. They read the form from a shared variable that is set during rendering, so a test
 * has to render first.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type FieldValues, type UseFormReturn, useForm } from 'react-hook-form';
import { Provider } from 'react-redux';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Form, isPhone } from '@/ui/form';
import { CountryList } from './countryList';
import { findCountries, localizeCountries } from './findCountries';
import { findCountry, formatNumber, readLocalOrForeignNumber, readNumber } from './phoneNumber';
import { ValidatedPhoneInput } from './ValidatedPhoneInput';

// For "+49 0044 20 5550 1011", the separators go first, which leaves "+4900442055501011". A "00"
// right after the code 49 starts a new number, so "0044…" is read again and gives "+442055501011".
it.each([
  ['+5511961234567', 'de', '+55 11 96123 4567', 'br'],
  ['0176 1234567', 'de', '+49 176 1234567', 'de'],
  ['+49 0176 1234567', 'de', '+49 176 1234567', 'de'],
  ['(201) 555-0123', 'us', '+1 201 555 0123', 'us'],
  ['0044 20 5550 1011', 'de', '+44 20 5550 1011', 'gb'],
  ['+49+44 20 5550 1011', 'de', '+44 20 5550 1011', 'gb'],
  ['+49 0044 20 5550 1011', 'de', '+44 20 5550 1011', 'gb'],
  ['+0049 176 1234567', 'us', '+49 176 1234567', 'de'],
  ['011 49 176 1234567', 'us', '+49 176 1234567', 'de'],
  ['+0176 1234567', 'de', '+49 176 1234567', 'de'],
  ['49 1517 7788811', 'de', '+49 1517 7788811', 'de'],
  ['+49 491 1234567', 'de', '+49 491 1234567', 'de'],
  ['+7 89123456789', 'ru', '+7 912 345 67 89', 'ru'],
  ['+7 8 701 234 56 78', 'kz', '+7 701 234 5678', 'kz'],
  ['+375 8029 1234567', 'by', '+375 29 123 45 67', 'by'],
  ['+7 812 123 45 67', 'ru', '+7 812 123 45 67', 'ru'],
  ['+49 8151 12345678', 'de', '+49 8151 12345678', 'de'],
  ['+４９ １７６ 1234567', 'us', '+49 176 1234567', 'de'],
  ['+1', 'ca', '+1', 'ca'],
  ['+4', 'de', '+4', undefined],
  ['+', 'de', '+', undefined],
  ['00', 'de', '00', undefined],
  ['', 'de', '', undefined],
])('reads "%s" in %s as "%s"', (typed, iso2, text, country) => {
  const number = readNumber(typed, iso2);
  expect(formatNumber(number)).toBe(text);
  // The given country only breaks ties between countries that share a code, so "+1" stays with
  // "ca". "+4" isn't a complete dialling code and has no candidates.
  expect(findCountry(number, iso2)).toBe(country);
});

// The digits are first read as a number of the given country. "4915177888899" is no mobile number
// in Spain, so it is read again with a "+" in front, while "612 999 888" is accepted at the first
// attempt.
it.each([
  ['612 999 888', 'es', '+34612999888'],
  ['347 123 4567', 'it', '+393471234567'],
  ['647 555 0142', 'ca', '+16475550142'],
  ['11987654321', 'br', '+5511987654321'],
  ['4915177888899', 'es', '+4915177888899'],
  ['015177888899', 'de', '+4915177888899'],
])('reads "%s" in %s as %s, whether or not it has a dialling code', (typed, iso2, number) => {
  expect(readLocalOrForeignNumber(typed, iso2)).toBe(number);
});

it.each([
  ['ger', ['de']],
  ['+351', ['pt']],
  ['00351', ['pt']],
  ['uk', ['gb']],
  ['cote', ['ci']],
  ['königreich', ['gb']],
])('finds countries by "%s"', (text, found) => {
  // "Algeria" and "Nigeria" contain "ger" too, so the first case fails if a query matches inside a
  // word.
  const countries = localizeCountries(
    CountryList.filter(({ iso2 }) => ['de', 'dz', 'ng', 'pt', 'ci', 'gb'].includes(iso2)),
    (name) => ({ 'Ivory Coast': "Côte d'Ivoire", 'United Kingdom': 'Vereinigtes Königreich' })[name] ?? name,
    'de',
  );
  expect(findCountries(countries, text).map(({ iso2 }) => iso2)).toEqual(found);
});

/**
 * The reducer ignores actions and returns a fixed state. The excluded codes differ in case, and
 * without an argument the visitor's country is unknown.
 */
const storeIn = (remoteCountryCode?: string) =>
  configureStore({ reducer: () => ({ initData: { phoneIsoExclude: ['us', 'GB'], remoteCountryCode } }) });
const atHome = storeIn('DE');

let form: UseFormReturn<FieldValues>;

function Sample({ value = '', store = atHome, mayLackCode = false }) {
  form = useForm<FieldValues>({ defaultValues: { phone: value } });
  return (
    <Provider store={store}>
      <Form form={form}>
        <ValidatedPhoneInput name="phone" accessibilityLabel="phone" mayLackCode={mayLackCode} />
      </Form>
    </Provider>
  );
}

describe('the field', () => {
  // Suits only fields that show a "+" at the start, since it waits for one. The empty `act` then
  // lets pending promises and their state updates finish before a test types.
  const show = async (value?: string) => {
    renderWithProviders(<Sample value={value} />);
    await screen.findByDisplayValue(/\+/);
    await act(async () => {});
  };
  const field = () => screen.getByLabelText('phone');
  const type = (text: string) => fireEvent.changeText(field(), text);

  it('starts with the visitor’s country and passes the formatted text to the form', async () => {
    await show();
    expect(field().props.value).toBe('+49');
    // The dialling code on the screen is only a suggestion: the form stays empty until the text
    // changes.
    expect(form.getValues('phone')).toBe('');
    type('+55 11 96123-4567');
    expect(form.getValues('phone')).toBe('+55 11 96123 4567');
    expect(isPhone(form.getValues('phone'))).toBe(true);
  });

  it.each([
    ['of a visitor from Germany', atHome],
    ['of a visitor from an unknown country', storeIn()],
  ])('keeps all digits of a number without a dialling code %s', async (_, store) => {
    // `show` would wait in vain here, because an empty field has no "+" when the country is
    // unknown.
    renderWithProviders(<Sample store={store} />);
    await act(async () => {});
    type('');
    // Each key is added to the text as the field shows it, which may have been reformatted after
    // the key before.
    for (const digit of '01761234567') type(`${field().props.value}${digit}`);
    fireEvent.press(screen.getByLabelText('Country'));
    fireEvent.changeText(screen.getByLabelText('Search'), 'germany');
    fireEvent.press(screen.getByText('Germany'));
    expect(form.getValues('phone')).toBe('+49 176 1234567');
  });

  // In Germany these look like a Malaysian and a German number.
  it.each(['6045550123', '16045550123'])('reads "%s" as a number of the picked country', async (typed) => {
    renderWithProviders(<Sample value={typed} mayLackCode />);
    await act(async () => {});
    fireEvent.press(screen.getByLabelText('Country'));
    fireEvent.changeText(screen.getByLabelText('Search'), 'canada');
    fireEvent.press(screen.getByText('Canada'));
    // The picked code goes before the typed digits, not before the guessed number. "+1" and
    // "16045550123" give "+116045550123", from which the repeated 1 is removed.
    expect(form.getValues('phone')).toBe('+1 604 555 0123');
  });

  it.each(['+44 20 5550 1011', '0044 20 5550 1011', '4915177788811', '015177788811', '+4915177788811'])(
    'parses "%s" the same after the dialling code or instead of it, typed or pasted',
    async (number) => {
      await show();
      const read = ['+49', ''].flatMap((start) => {
        // Puts the field back to its start before each way of entry, so that digits of the
        // previous one don't remain.
        type(start);
        type(`${start}${number}`);
        const pasted = form.getValues('phone');
        type(start);
        for (const key of number) type(`${field().props.value}${key}`);
        return [pasted, form.getValues('phone')];
      });
      const expected = number.includes('44') ? '+44 20 5550 1011' : '+49 1517 7788811';
      expect(read).toEqual([expected, expected, expected, expected]);
    },
  );

  it.each([
    ['+49', '+34 0151 77888899'],
    ['+49', '+1 517 788 8899'],
    ['0049', '+34 15177888899'],
    ['0151 77888899', '+49'],
  ])('reads "%s" typed before "%s" as the start of the number', async (start, rest) => {
    await show(rest);
    const initialText = field().props.value;
    // Adds one more character in front per pass. The end of the text stays the same, so the field
    // treats each pass as an edit inside the text and leaves it unformatted until the blur.
    for (let end = 1; end <= start.length; end++) type(start.slice(0, end) + initialText);
    expect(field().props.value).toBe(start + initialText);
    fireEvent(field(), 'blur');
    expect(field().props.value).toBe('+49 1517 7888899');
    expect(form.getValues('phone')).toBe('+49 1517 7888899');
  });

  it('accepts up to sixteen characters without separators', async () => {
    await show('+55 11 96123 4567');
    type('+55 11 96123 456789');
    expect(form.getValues('phone').replaceAll(' ', '')).toBe('+551196123456789');
    // The text before has 15 digits and a "+", which is the limit of 16. One more digit is
    // refused, and the field and the form keep their values.
    type(`${field().props.value}0`);
    expect(form.getValues('phone').replaceAll(' ', '')).toBe('+551196123456789');
  });

  it.each(['4917612345678', '0049-176-12345678', '+49 (0)176/12345678'])(
    'formats the initial number "%s", also in the form',
    async (number) => {
      await show(number);
      expect(form.getValues('phone')).toBe('+49 176 12345678');
      expect(field().props.value).toBe('+49 176 12345678');
    },
  );

  it('updates when the form is reset, but not when the form removes the spaces', async () => {
    await show();
    type('+49 176 1');
    // The new value has the same digits as the number in the field, so it doesn't replace the
    // text.
    act(() => form.setValue('phone', '+491761'));
    expect(field().props.value).toBe('+49 176 1');
    act(() => form.reset());
    expect(field().props.value).toBe('+49');
  });

  it('hides excluded countries, in upper and lower case', async () => {
    await show('+49 176 1234567');
    fireEvent.press(screen.getByLabelText('Country'));
    const search = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);
    search('united');
    // Throws if the search finds nothing, so the two missing countries below can't be due to an
    // empty list.
    screen.getByText('United Arab Emirates');
    expect(screen.queryByText('United Kingdom')).toBeNull();
    expect(screen.queryByText('United States')).toBeNull();
    search('portugal');
    fireEvent.press(screen.getByText('Portugal'));
    expect(form.getValues('phone')).toBe('+351 1761234567');
  });
});
