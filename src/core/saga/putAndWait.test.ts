/*
 * Runs `putAndWait` on a bare channel, once with a reply and once without.
 */
import { runSaga, stdChannel } from 'redux-saga';
import { defineAction } from '@/core/redux/defineAction';
import { putAndWait } from './putAndWait';

const question = defineAction('question');
const answer = defineAction('answer', (text: string) => ({ text }));

it('receives a reply that is dispatched during the put, and times out without one', async () => {
  const channel = stdChannel();
  // Answers from within `dispatch`, while the put is still under way.
  const dispatch = jest.fn(({ type }) => type === 'question' && channel.put(answer('at once')));
  const run = () => runSaga({ channel, dispatch }, putAndWait, question(), answer, 20).toPromise();

  expect(await run()).toEqual(answer('at once'));
  // Drops the implementation, so the second question stays unanswered and the 20 ms run out.
  dispatch.mockReset();
  expect(await run()).toBeUndefined();
});
