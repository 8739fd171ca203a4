/*
 * Runs the hooks that activate a gift against a store with the real reducers and saga, while the
 * test itself plays the server. A press dispatches an action, the saga starts a call, `takeCalls`
 * hands it to the test, and `answer` or `fail` ends it. The open modals and the path in `history`
 * then show the result. Calls that were taken aren't returned again, so a test must keep the ones
 * it wants to end later. `history` and the set of accepted gifts outlive a single test.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { history } from '@/core/routing/history';
import { systemModalReducers } from '@/system/modals/reducer';
import { makeGift } from '@/testing/gift';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { startSlices } from '@/testing/startSlices';
import { Button } from '@/ui/button';
import { EPromoModalNames as names, usePromoModalClose } from '../modals';
import { onboardingReducers } from '../onboarding/reducer';
import { EOnboardingHintTypes } from '../onboarding/types';
import { giftsReducers } from '../reducer';
import { promoGiftsSaga } from '../sagas/gifts';
import { useAttention } from '../screens/GiftAttention';
import { useFreebetCondition } from '../screens/GiftFreebetConditions';
import { useShowGiftInfo } from '../screens/GiftInfo';
import type { Gift } from '../types';
import { useActivateGift } from './useActivateGift';

/** The hooks that activate a gift, by modal. */
const hooks = {
  giftAttention: (gift: Gift) => useAttention(gift),
  giftInfo: (gift: Gift) => useShowGiftInfo(gift, usePromoModalClose(names.giftInfo)),
  giftDetails: (gift: Gift) => useActivateGift(gift).onActivate,
  giftFreebetConditions: (gift: Gift) => useFreebetCondition(gift),
};
type ModalId = keyof typeof hooks;

const ActivateButton = ({ modal, gift }: { modal: ModalId; gift: Gift }) => (
  <Button text="Go" onPress={hooks[modal](gift)} />
);

/**
 * The table below passes these objects themselves, and the expected request is chosen by comparing
 * with `===`. So a row needs the constant, not an equal copy.
 */
const free = { deposit: 0 };
const forDeposit = { deposit: 1000 };
const paid = { deposit: 1000, deposit_fulfilled: true };
const inCart = { deposit: 1000, is_choosen: true };
const hint = EOnboardingHintTypes.CASHIER_GIFT_HINT;

const start = () =>
  startSlices(
    {
      promoGifts: giftsReducers,
      onboarding: onboardingReducers,
      // One unrelated modal is open from the start, which tells closing a single modal apart from
      // closing all of them.
      systemModal: (state = [{ id: 'other' }], action) => systemModalReducers(state, action),
    },
    [promoGiftsSaga],
  );

it('accepts a gift only once before the next list, unless that has failed', async () => {
  const app = start();
  const gift = makeGift();
  // Both hook instances get the same gift object, because accepted gifts are remembered by object
  // identity and not by id.
  const { result } = await renderHook(() => [useActivateGift(gift), useActivateGift(gift)], {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  const accepted = async (window: number) => {
    act(() => void result.current[window]?.onActivate());
    return app.takeCalls().filter(({ operation }) => operation === 'acceptGift');
  };
  const [failed] = await accepted(0);
  // The first request is unanswered, so the gift isn't marked as accepted yet and this press still
  // dispatches its action. Even so, no second request may follow.
  expect(await accepted(1)).toEqual([]);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await act(async () => failed?.fail());
  const [done] = await accepted(1);
  await act(async () => done?.answer({}));
  // The gift is marked as accepted by now, so this press asks for the list instead, and the filter
  // drops that call.
  expect(await accepted(0)).toEqual([]);
});

it('fetches the list instead of accepting again, if the list couldn’t be fetched after accepting', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const app = start();
  const { result } = await renderHook(() => useActivateGift(makeGift()), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  const press = () => act(() => void result.current.onActivate());
  const end = async (how: 'answer' | 'fail') => {
    const [call] = app.takeCalls();
    await act(async () => call?.[how]({} as Error));
    return call?.operation;
  };
  press();
  // The array is evaluated from left to right: accepting is answered first, which starts the
  // request for the list, and that one fails.
  expect([await end('answer'), await end('fail')]).toEqual(['acceptGift', 'loadGifts']);
  press();
  expect(await end('answer')).toBe('loadGifts');
});

it('keeps the button busy until the next list, which may put another gift in its place', async () => {
  const app = start();
  const { result } = await renderHook(() => useActivateGift(makeGift()), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  const done = jest.fn();
  act(() => void result.current.onActivate()?.then(done));
  await act(async () => app.takeCalls()[0]?.answer({}));
  expect(done).not.toHaveBeenCalled();
  // This answers the request for the list that followed accepting. The promise may settle only
  // now.
  await act(async () => app.takeCalls()[0]?.answer({ gifts: [] }));
  await waitFor(() => expect(done).toHaveBeenCalled());
});

/** The open modals after pressing the button and after the response. `opensCashier`: whether the cashier opens. */
it.each<[ModalId, Partial<Gift>, { pressed: string[]; done: string[]; opensCashier?: true; hint?: typeof hint }]>([
  ['giftAttention', free, { pressed: ['giftAttention', 'other'], done: [] }],
  ['giftInfo', free, { pressed: ['giftInfo', 'other'], done: ['other'] }],
  ['giftDetails', free, { pressed: ['other'], done: ['other'] }],
  ['giftFreebetConditions', free, { pressed: [], done: [] }],

  ['giftInfo', paid, { pressed: ['giftInfo', 'other'], done: ['other'] }],
  ['giftDetails', paid, { pressed: ['other'], done: ['other'] }],

  ['giftAttention', forDeposit, { pressed: ['giftAttention', 'other'], done: [], opensCashier: true }],
  ['giftInfo', forDeposit, { pressed: ['giftInfo', 'other'], done: [], opensCashier: true }],
  ['giftDetails', forDeposit, { pressed: ['giftDetails', 'other'], done: [], opensCashier: true }],
  ['giftFreebetConditions', forDeposit, { pressed: ['giftFreebetConditions', 'other'], done: [], opensCashier: true }],

  ['giftAttention', forDeposit, { pressed: ['giftAttention', 'other'], done: [], opensCashier: true, hint }],
  ['giftInfo', forDeposit, { pressed: ['giftInfo', 'other'], done: ['other'], opensCashier: true, hint }],
  ['giftDetails', forDeposit, { pressed: ['giftDetails', 'other'], done: ['other'], opensCashier: true, hint }],

  ['giftAttention', inCart, { pressed: [], done: [], opensCashier: true }],
  ['giftInfo', inCart, { pressed: [], done: [], opensCashier: true }],
  ['giftDetails', inCart, { pressed: [], done: [], opensCashier: true }],
  ['giftFreebetConditions', inCart, { pressed: [], done: [], opensCashier: true }],
])('from %s with %j: %j', async (modal, own, expected) => {
  jest.spyOn(console, 'group').mockImplementation(() => {});
  // All rows share one `history`, so the path that an earlier row has left, such as the cashier,
  // must be reset.
  history.push('/');
  const app = startSlices(
    {
      promoGifts: giftsReducers,
      // With a hint, the stored state is replaced by `[hint]` before every action, so no action
      // can make the hint go away during the test.
      onboarding: (state, action) => onboardingReducers(expected.hint ? [expected.hint] : state, action),
      systemModal: (state = [{ id: modal }, { id: 'other' }], action) => systemModalReducers(state, action),
    },
    [promoGiftsSaga],
  );
  const open = () => app.state().systemModal.map(({ id }) => id);

  renderWithProviders(
    <Provider store={app.store}>
      <ActivateButton modal={modal} gift={makeGift({ type: 'user_offer', ...own })} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Go'));
  // A second press sends no request.
  fireEvent.press(screen.getByText('Go'));
  // Nothing has been answered yet. From `giftDetails`, a free gift has already closed its modal
  // and left `other`. A gift with `is_choosen` needs no request: its callback runs within the
  // press, as an async function is synchronous up to its first `await`, so no modal is left.
  expect(open()).toEqual(expected.pressed);

  const calls = app.takeCalls();
  const operation = own === forDeposit ? ['cashDepositGift'] : own === inCart ? [] : ['acceptGift'];
  expect(calls.map((call) => call.operation)).toEqual(operation);
  await act(async () => calls[0]?.answer({}));
  // From `giftDetails` with `forDeposit`, the answer closes all modals and gives `[]`. With the
  // hint, only the details close, which gives `['other']`. The cashier opens in both cases.
  expect(open()).toEqual(expected.done);
  expect(history.location.pathname).toBe(expected.opensCashier ? '/account/cashier' : '/');
});

// The path is neither `/` nor the cashier, so any navigation after unmounting would show up.
it.each([free, forDeposit])('opens no page after the modal was unmounted, with %j', async (own) => {
  history.push('/game/neon-ronin');
  const app = start();
  const { result, unmount } = await renderHook(() => hooks.giftAttention(makeGift({ type: 'user_offer', ...own })), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  act(() => void result.current());
  await unmount();
  await act(async () => app.takeCalls()[0]?.answer({}));
  expect(app.state().systemModal).toHaveLength(1);
  expect(history.location.pathname).toBe('/game/neon-ronin');
});
