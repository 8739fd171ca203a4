import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Profiler, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setGamesForMainStatus } from '@/_services/games/actions';
import { type CasinoGame, EGameSections } from '@/_services/games/types';
import { getJackpots } from '@/_services/jackpots/actions';
import { setUserLogged, wsUserBalance } from '@/_services/user/actions';
import { EWidgetsName } from '@/core/init-data/enums';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { setUserLogout } from '@/core/session/actions';
import { draw } from '@/testing/draw';
import { type OpenedApp, openApp } from '@/testing/openApp';
import { MyTopWins } from './MyTopWins';
import { RenderWidgets } from './RenderWidgets';

const { CASINO, LIVEDEALERS } = EGameSections;

let mockCovers = 0;
jest.mock('@/ui/image', () => ({
  ...jest.requireActual('@/ui/image'),
  ImageLazyLoader() {
    mockCovers += 1;
    return null;
  },
}));

let app: OpenedApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.server.close());

const show = (element: ReactNode) => draw(<Provider store={app.store}>{element}</Provider>);
const row = (category: string, section = CASINO) => ({ name: EWidgetsName.GAMES, settings: { section, category } });

const widgets = [row('top'), row('no-such-category'), row('new', LIVEDEALERS), row('new')];

/** The lobby once its lists have drawn all that they want to. */
async function openLobby(widgetsList = widgets) {
  let draws = 0;
  const onRender = () => {
    draws += 1;
  };
  show(
    <Profiler id="lobby" onRender={onRender}>
      <RenderWidgets widgetsList={widgetsList} />
    </Profiler>,
  );
  await screen.findAllByLabelText('Cherry Parade');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  return {
    /** What is drawn again while this happens. */
    async count(happen: () => void) {
      [draws, mockCovers] = [0, 0];
      await act(async () => happen());
      return { draws, covers: mockCovers };
    },
  };
}

it('draws a row for each category that it knows and has games for, and keeps it while newer ones load', async () => {
  await openLobby([...widgets, row('jackpots')]);
  const titles = () => screen.getAllByRole('link').map(({ props }) => props.accessibilityLabel);
  expect(titles()).toEqual(['Top', 'New', 'Jackpots']);
  for (const status of [ERequestStatus.PENDING, ERequestStatus.REJECTED]) {
    act(() => void app.store.dispatch(setGamesForMainStatus(CASINO, status)));
    expect(titles()).toEqual(['Top', 'New', 'Jackpots']);
    screen.getByLabelText('Cherry Parade');
  }
});

it('has promotions also for who is there after a sign-out', async () => {
  app.store.dispatch(setUserLogged({ _id: 'player' }));
  await openLobby();
  act(() => void app.store.dispatch(setUserLogout()));
  await waitFor(() => expect(app.store.getState().allPromo.casinoAllPromo.row_0).toBeDefined());
});

it('draws nothing again for a new balance, and only the figure for a running jackpot', async () => {
  app.store.dispatch(setUserLogged({ _id: 'player', currency: 'EUR', game_currency: 'EUR', balance: 100 }));
  const { count } = await openLobby();
  const balance = { currency: 'EUR', balance: 4200, bonus_balance: 0 };
  expect(await count(() => app.store.dispatch(wsUserBalance(balance)))).toEqual({ draws: 0, covers: 0 });

  expect(app.store.getState().user.user).toMatchObject({ balance: 4200 });

  app.store.dispatch(getJackpots());
  const strip = await screen.findByLabelText(/^€/);
  const { accessibilityLabel: figure } = strip.props;
  mockCovers = 0;
  await waitFor(() => expect(screen.queryByLabelText(figure)).toBeNull());
  expect(mockCovers).toBe(0);
});

it('opens the top wins at the list that has games, and tags each with what it has won', () => {
  const game = { gid: 'fox', name: 'Fox', section: CASINO, tags: [], thumbs_vertical_url: { original: '' } };
  const [byMultiplier, byAmount] = [{ multiplier: 120 }, { 'win-amount': 250_050 }].map((win) => [
    { ...game, ...win } as unknown as CasinoGame,
  ]);
  show(<MyTopWins byAmount={byAmount} />);
  screen.getByText('€2,500');
  screen.unmount();

  show(<MyTopWins byMultiplier={byMultiplier} byAmount={byAmount} />);
  screen.getByText('x120');
  fireEvent.press(screen.getByText('€'));
  screen.getByText('€2,500');
});
