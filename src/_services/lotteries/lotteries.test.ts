import { startSlices } from '@/testing/startSlices';
import { setLotteries, setLotteryTicketsList, updateWSLotteryTickets } from './actions';
import { lotteries } from './reducer';
import { lotteriesSaga } from './sagas';
import type { Lottery } from './types';

it('merges new tickets into the list without duplicates', () => {
  const { dispatch, state } = startSlices({ lotteries }, lotteriesSaga);
  const draw = (...tickets: string[]) =>
    dispatch(updateWSLotteryTickets({ _id: 'id', slug: 'draw/1', user_tickets: 3, user_tickets_today: 1, tickets }));

  draw('A');
  expect(state().lotteries).toMatchObject({ lotteries: {}, lotteryTickets: {} });

  dispatch(setLotteries([{ slug: 'draw/1' } as Lottery]));
  dispatch(setLotteryTicketsList('draw/1', { tickets: ['A', 'B'], winningTickets: ['A'] }));
  draw('B', 'C');
  draw();
  expect(state().lotteries.lotteries['draw/1']).toMatchObject({ userTickets: 3, userTicketsToday: 1 });
  expect(state().lotteries.lotteryTickets['draw/1']).toEqual({ tickets: ['A', 'B', 'C'], winningTickets: ['A'] });
});
