/*
 * Follows a gift from the press to its end, from four different windows, and checks which requests
 * are sent, which windows stay open and which page is shown. Reducers and saga are the real ones;
 * only the server's part is played by the test, which takes the pending calls and ends them by
 * hand. This makes the moments between press, answer and new list observable. The tests depend on
 * that order: a call must be taken before it can be ended, and the list is requested only after
 * accepting has succeeded.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { onboardingReducers } from '@/_services/gifts/onboarding/reducer';
import { EOnboardingHintTypes } from '@/_services/gifts/onboarding/types';
import { history } from '@/core/routing/history';
import { systemModalReducers } from '@/system/modals/reducer';
import { draw } from '@/testing/draw';
import { makeGift } from '@/testing/gift';
import { startSlices } from '@/testing/startSlices';
import { Button } from '@/ui/button';
import { EPromoModalNames as names, usePromoModalClose } from '../modals';
import { giftsReducers } from '../reducer';
import { promoGiftsSaga } from '../sagas/gifts';
import { useAttention } from '../screens/GiftAttention';
import { useFreebetCondition } from '../screens/GiftFreebetConditions';
import { useShowGiftInfo } from '../screens/GiftInfo';
import type { Gift } from '../types';
import { useActivateGift } from './useActivateGift';

/** Each road to an activated gift, by its window. */
const roads = {
  giftAttention: (gift: Gift) => useAttention(gift),
  giftInfo: (gift: Gift) => useShowGiftInfo(gift, usePromoModalClose(names.giftInfo)),
  giftDetails: (gift: Gift) => useActivateGift(gift).onActivate,
  giftFreebetConditions: (gift: Gift) => useFreebetCondition(gift),
};
type Road = keyof typeof roads;

/**
 * The hook is picked and called while rendering, so `road` must stay the same for a mounted
 * button. Another value would change the order of hooks, which React forbids.
 */
const Way = ({ road, gift }: { road: Road; gift: Gift }) => <Button text="Go" onPress={roads[road](gift)} />;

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
      // `other` stands for a window below. It survives when one window closes itself, but not when
      // all are removed.
      systemModal: (state = [{ id: 'other' }], action) => systemModalReducers(state, action),
    },
    [promoGiftsSaga],
  );

it('accepts a gift once, however often it is pressed before the next list', async () => {
  const app = start();
  const gift = makeGift();
  const { result } = await renderHook(() => [useActivateGift(gift), useActivateGift(gift)], {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  const accepted = async (window: number) => {
    // `void` hides the promise from `act`, which would otherwise treat the callback as
    // asynchronous. The promise settles only after the test has ended the call.
    act(() => void result.current[window]?.onActivate());
    return app.takeCalls().filter(({ operation }) => operation === 'acceptGift');
  };
  const [refused] = await accepted(0);
  expect(await accepted(1)).toEqual([]);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await act(async () => refused?.fail());
  // A failed request doesn't mark the gift as accepted, so pressing again sends a new one, here
  // from the other hook instance.
  const [done] = await accepted(1);
  await act(async () => done?.answer({}));
  expect(await accepted(0)).toEqual([]);
});

it('asks for the list again, not for the gift, while the list that should follow has failed to come', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const app = start();
  const { result } = await renderHook(() => useActivateGift(makeGift()), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  const press = () => act(() => void result.current.onActivate());
  const end = async (how: 'answer' | 'fail') => {
    const [call] = app.takeCalls();
    // One empty object serves as the answer and as the error. If there is no call, `end` returns
    // `undefined` and the comparison fails.
    await act(async () => call?.[how]({} as Error));
    return call?.operation;
  };
  press();
  expect([await end('answer'), await end('fail')]).toEqual(['acceptGift', 'loadGifts']);
  // Accepting has succeeded before, so the gift is remembered as accepted although the list is
  // still the old one. A second `acceptGift` here would accept it twice.
  press();
  expect(await end('answer')).toBe('loadGifts');
});

/** What is open beside the window itself: after the press, and after the server's yes; and where that leads. */
it.each<[Road, Partial<Gift>, { pressed: string[]; done: string[]; leads?: true; hint?: typeof hint }]>([
  ['giftAttention', free, { pressed: ['giftAttention', 'other'], done: [] }],
  ['giftInfo', free, { pressed: ['giftInfo', 'other'], done: ['other'] }],
  ['giftDetails', free, { pressed: ['other'], done: ['other'] }],
  ['giftFreebetConditions', free, { pressed: [], done: [] }],

  ['giftInfo', paid, { pressed: ['giftInfo', 'other'], done: ['other'] }],
  ['giftDetails', paid, { pressed: ['other'], done: ['other'] }],

  ['giftAttention', forDeposit, { pressed: ['giftAttention', 'other'], done: [], leads: true }],
  ['giftInfo', forDeposit, { pressed: ['giftInfo', 'other'], done: [], leads: true }],
  ['giftDetails', forDeposit, { pressed: ['giftDetails', 'other'], done: [], leads: true }],
  ['giftFreebetConditions', forDeposit, { pressed: ['giftFreebetConditions', 'other'], done: [], leads: true }],

  ['giftAttention', forDeposit, { pressed: ['giftAttention', 'other'], done: [], leads: true, hint }],
  ['giftInfo', forDeposit, { pressed: ['giftInfo', 'other'], done: ['other'], leads: true, hint }],
  ['giftDetails', forDeposit, { pressed: ['giftDetails', 'other'], done: ['other'], leads: true, hint }],

  ['giftAttention', inCart, { pressed: [], done: [], leads: true }],
  ['giftInfo', inCart, { pressed: [], done: [], leads: true }],
  ['giftDetails', inCart, { pressed: [], done: [], leads: true }],
  ['giftFreebetConditions', inCart, { pressed: [], done: [], leads: true }],
])('from %s with %j: %j', async (road, own, expected) => {
  jest.spyOn(console, 'group').mockImplementation(() => {});
  history.push('/');
  const app = startSlices(
    {
      promoGifts: giftsReducers,
      // A given hint overrides the stored state on every action, so it is still shown when the
      // answer arrives.
      onboarding: (state, action) => onboardingReducers(expected.hint ? [expected.hint] : state, action),
      systemModal: (state = [{ id: road }, { id: 'other' }], action) => systemModalReducers(state, action),
    },
    [promoGiftsSaga],
  );
  const open = () => app.state().systemModal.map(({ id }) => id);

  draw(
    <Provider store={app.store}>
      <Way road={road} gift={makeGift({ type: 'user_offer', ...own })} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Go'));
  // A second press asks for nothing more.
  fireEvent.press(screen.getByText('Go'));
  // Both presses came without waiting in between, so this is the state before any answer. For
  // example, `giftInfo` with a free gift is still open, while `giftDetails` has closed without
  // waiting for the server.
  expect(open()).toEqual(expected.pressed);

  const calls = app.takeCalls();
  // `paid` has a deposit of 1000 too, but it is fulfilled, so it is accepted like a free gift.
  // `inCart` is already chosen and sends nothing.
  const operation = own === forDeposit ? ['cashDepositGift'] : own === inCart ? [] : ['acceptGift'];
  expect(calls.map((call) => call.operation)).toEqual(operation);
  // Without a call, as for `inCart`, this changes nothing, and the windows must be the same as
  // after the press.
  await act(async () => calls[0]?.answer({}));
  expect(open()).toEqual(expected.done);
  expect(history.location.pathname).toBe(expected.leads ? '/account/cashier' : '/');
});

it.each([free, forDeposit])('leads nowhere once its window is closed, with %j', async (own) => {
  history.push('/game/neon-ronin');
  const app = start();
  const { result, unmount } = await renderHook(() => roads.giftAttention(makeGift({ type: 'user_offer', ...own })), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  act(() => void result.current());
  // The request is already on its way and is still answered below. Only what would follow in the
  // interface must not happen: `other` stays open and the path stays the same.
  await unmount();
  await act(async () => app.takeCalls()[0]?.answer({}));
  expect(app.state().systemModal).toHaveLength(1);
  expect(history.location.pathname).toBe('/game/neon-ronin');
});
