/*
 * Tests `Captcha` with the real captcha and sign-in reducers but without sagas. A dispatched
 * `getCaptcha` therefore loads nothing: the tests count these actions and play the server by
 * dispatching statuses, pictures and errors themselves. They check the form that `Sample` creates,
 * the screen and the spied `dispatch`. The spy has to be in place before rendering, because the
 * first `getCaptcha` is dispatched on mount.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type FieldValues, type UseFormReturn, useForm } from 'react-hook-form';
import { Provider } from 'react-redux';
import { profileVerificationState } from '@/_services/profile/verification/types';
import { EFeatureFlags } from '@/core/init-data/enums';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useIsOfflineScreenShown } from '@/platform/reachability';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Form } from '@/ui/form';
import { setAuthRequestStatus, setAuthTwoFactorAuthorization } from '../../authentication/actions';
import { userAuthentication } from '../../authentication/reducer';
import { registrationState } from '../../registration/types';
import { fillRequiredFieldsState } from '../../required-fields/types';
import { getCaptcha, setCaptcha, setCaptchaErrorMessageAction, setCaptchaRequestStatus } from '../actions';
import { systemCaptchaReducer } from '../reducer';
import { Captcha } from '.';

// Only this hook is replaced, so that a test can open and close the offline screen at will.
jest.mock('@/platform/reachability', () => ({
  ...jest.requireActual('@/platform/reachability'),
  useIsOfflineScreenShown: jest.fn(() => false),
}));

/**
 * Assigned again on each render of `Sample`, so that tests can read and set form values from
 * outside.
 */
let form: UseFormReturn<FieldValues>;

function Sample({ store }: { store: ReturnType<typeof createStore> }) {
  form = useForm<FieldValues>();
  return (
    <Provider store={store}>
      <Form form={form}>
        <Captcha />
      </Form>
    </Provider>
  );
}

/**
 * The slices given as constant functions ignore actions. A test that needs one of them to change
 * has to use a real reducer, as with `userAuthentication`.
 */
const createStore = (featureFlags = {}) =>
  configureStore({
    reducer: combineReducers({
      systemCaptcha: systemCaptchaReducer,
      initData: () => ({ featureFlags }),
      userAuthentication,
      registration: () => registrationState,
      fillRequiredFields: () => fillRequiredFieldsState,
      user: () => ({}),
      profileVerification: () => profileVerificationState,
    }),
  });

it('clears the input when a new image has loaded, and not before', () => {
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch');
  renderWithProviders(<Sample store={store} />);
  expect(form.getValues('captcha_type')).toBe('internal');
  expect(dispatch).toHaveBeenCalledWith(getCaptcha());

  const answer = screen.getByLabelText('captcha');
  fireEvent.changeText(answer, 'ab12');
  // A new picture alone leaves the code in place: `LocalCaptcha` clears it when the status leaves
  // PENDING.
  act(() => void store.dispatch(setCaptcha({ captcha_img: 'data:image/png;base64, AA==' })));
  expect(form.getValues('captcha')).toBe('ab12');

  act(() => void store.dispatch(setCaptchaRequestStatus(ERequestStatus.PENDING)));
  expect(screen.getByRole('button', { name: 'Refresh' })).toBeDisabled();
  expect(form.getValues('captcha')).toBe('ab12');
  // A failed load clears the code too, because the effect's cleanup runs whenever PENDING ends.
  act(() => void store.dispatch(setCaptchaRequestStatus(ERequestStatus.REJECTED)));
  expect(form.getValues('captcha')).toBe('');
  expect(screen.getByRole('button', { name: 'Refresh' })).toBeEnabled();
});

it('loads a new image after the server has checked the input, but not while it requires a two-factor code', () => {
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch');
  renderWithProviders(<Sample store={store} />);
  const countRequests = () => dispatch.mock.calls.filter(([{ type }]) => type === getCaptcha.type).length;
  // Each row continues from the state of the previous one, and `count` is the running total,
  // starting with the 1 from mounting. Row 4 ends a login with a code typed, so the total becomes
  // 2. Row 2 has no code and row 6 still waits for the two-factor code, so neither adds one. Row 7
  // drops that flag, which makes it 3.
  for (const [answer, status, isCodeRequired, count] of [
    ['', ERequestStatus.PENDING, false, 1],
    ['', ERequestStatus.REJECTED, false, 1],
    ['ab12', ERequestStatus.PENDING, false, 1],
    ['ab12', ERequestStatus.REJECTED, false, 2],
    ['ab12', ERequestStatus.PENDING, false, 2],
    ['ab12', ERequestStatus.REJECTED, true, 2],
    ['ab12', ERequestStatus.REJECTED, false, 3],
  ] as const) {
    act(() => {
      form.setValue('captcha', answer);
      // Set before the status, so that in row 6 the captcha stays in use without a gap while
      // PENDING turns into REJECTED.
      store.dispatch(setAuthTwoFactorAuthorization(isCodeRequired));
      store.dispatch(setAuthRequestStatus(status));
    });
    expect(countRequests()).toBe(count);
  }
});

it('loads an image that has failed behind the offline screen once that closes', () => {
  const store = createStore();
  const dispatch = jest.spyOn(store, 'dispatch');
  const countRequests = () => dispatch.mock.calls.filter(([{ type }]) => type === getCaptcha.type).length;
  jest.mocked(useIsOfflineScreenShown).mockReturnValue(true);
  renderWithProviders(<Sample store={store} />);
  act(() => void store.dispatch(setCaptchaRequestStatus(ERequestStatus.REJECTED)));
  // Still only the request from mounting: behind the offline screen, a failure starts no retry.
  expect(countRequests()).toBe(1);
  jest.mocked(useIsOfflineScreenShown).mockReturnValue(false);
  // The mocked hook doesn't cause a render by itself.
  screen.rerender(<Sample store={store} />);
  expect(countRequests()).toBe(2);
});

it("shows the server's error message, also when it is repeated", async () => {
  const store = createStore();
  renderWithProviders(<Sample store={store} />);
  for (const _ of ['first', 'second']) {
    // The second round repeats the same text. It is shown again because `LocalCaptcha` empties the
    // stored message after passing it to the form.
    await act(async () => void store.dispatch(setCaptchaErrorMessageAction('Wrong captcha')));
    expect(screen.getByText('Wrong captcha')).toBeTruthy();
    await act(async () => form.clearErrors());
    expect(screen.queryByText('Wrong captcha')).toBeNull();
  }
});

it('has no input if reCAPTCHA is active', () => {
  // `Captcha` checks this flag before the stored kind, so the kind that the reducer derives from
  // `G` doesn't matter here.
  renderWithProviders(<Sample store={createStore({ [EFeatureFlags.ACT_6774_RECAPTCHA_V3]: true })} />);
  expect(form.getValues('captcha_type')).toBe('google');
  expect(screen.queryByLabelText('captcha')).toBeNull();
});
