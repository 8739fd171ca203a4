import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UserState } from '@/_services/user/types';
import { startSlices } from '@/testing/startSlices';
import { GiftAuthRequiredException } from './exceptions';
import { useGiftsLabelCounter } from './hooks';
import { giftsReducers } from './reducer';
import { promoGiftsSaga } from './sagas/gifts';

it('asks but once more for the gifts of a player whom the server doesn’t know', async () => {
  const user = () => ({ user: { _id: 'emma' } }) as UserState;
  const app = startSlices({ promoGifts: giftsReducers, user }, [promoGiftsSaga]);
  const wrapper = ({ children }: { children: React.ReactNode }) => <Provider store={app.store}>{children}</Provider>;
  await renderHook(() => useGiftsLabelCounter(), { wrapper });

  let asked = 0;
  for (let answer = 0; answer < 5; answer += 1) {
    const calls = app.takeCalls();
    asked += calls.length;
    await act(async () => calls[0]?.fail(new GiftAuthRequiredException()));
  }
  expect(asked).toBe(2);
});
