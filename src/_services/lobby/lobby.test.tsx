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
import { type OpenedApp, openApp } from '@/testing/openApp';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { MyTopWins } from './MyTopWins';
import { RenderWidgets } from './RenderWidgets';

const { CASINO, LIVEDEALERS } = EGameSections;

let mockImageRenders = 0;
jest.mock('@/ui/image', () => ({
  ...jest.requireActual('@/ui/image'),
  ImageLazyLoader() {
    mockImageRenders += 1;
    return null;
  },
}));

let app: OpenedApp;
beforeAll(async () => {
  app = await openApp();
});
afterAll(() => app.server.close());

const renderWithStore = (element: ReactNode) => renderWithProviders(<Provider store={app.store}>{element}</Provider>);
const createRow = (category: string, section: string = CASINO) => ({
  name: EWidgetsName.GAMES,
  settings: { section, category },
});

const widgets = [
  createRow('top'),
  createRow('no-such-category'),
  createRow('new', 'no-such-section'),
  createRow('new', LIVEDEALERS),
  createRow('new'),
];

/** Renders the lobby and waits until its lists have finished rendering. */
async function openLobby(widgetsList = widgets) {
  let renders = 0;
  const onRender = () => {
    renders += 1;
  };
  renderWithStore(
    <Profiler id="lobby" onRender={onRender}>
      <RenderWidgets widgetsList={widgetsList} />
    </Profiler>,
  );
  await screen.findAllByLabelText(/^Cherry Parade/);
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  return {
    /** Counts the renders that the callback causes. */
    async count(callback: () => void) {
      [renders, mockImageRenders] = [0, 0];
      await act(async () => callback());
      return { renders, covers: mockImageRenders };
    },
  };
}

it('shows a row for each known category with games, and keeps it during a refetch', async () => {
  await openLobby([...widgets, createRow('jackpots')]);
  const titles = () => screen.getAllByRole('link').map(({ props }) => props.accessibilityLabel);
  expect(titles()).toEqual(['Top', 'New', 'Jackpots']);
  for (const status of [ERequestStatus.PENDING, ERequestStatus.REJECTED]) {
    act(() => void app.store.dispatch(setGamesForMainStatus(CASINO, status)));
    expect(titles()).toEqual(['Top', 'New', 'Jackpots']);
    screen.getByLabelText(/^Cherry Parade/);
  }
});

it('reloads the promotions after a sign-out', async () => {
  app.store.dispatch(setUserLogged({ _id: 'player' }));
  await openLobby();
  act(() => void app.store.dispatch(setUserLogout()));
  await waitFor(() => expect(app.store.getState().allPromo.casinoAllPromo.row_0).toBeDefined());
});

it('does not rerender for a new balance, and only the amount for a growing jackpot', async () => {
  app.store.dispatch(setUserLogged({ _id: 'player', currency: 'EUR', game_currency: 'EUR', balance: 100 }));
  const { count } = await openLobby();
  const balance = { currency: 'EUR', balance: 4200, bonus_balance: 0 };
  expect(await count(() => app.store.dispatch(wsUserBalance(balance)))).toEqual({ renders: 0, covers: 0 });

  expect(app.store.getState().user.user).toMatchObject({ balance: 4200 });

  app.store.dispatch(getJackpots());
  const strip = await screen.findByLabelText(/^€/);
  const { accessibilityLabel: figure } = strip.props;
  mockImageRenders = 0;
  await waitFor(() => expect(screen.queryByLabelText(figure)).toBeNull());
  expect(mockImageRenders).toBe(0);
});

it('selects the first list of top wins that has games, and shows the win on each card', () => {
  const game = { gid: 'fox', name: 'Fox', section: CASINO, tags: [], thumbs_vertical_url: { original: '' } };
  const [byMultiplier, byAmount] = [{ multiplier: 120 }, { 'win-amount': 250_050 }].map((win) => [
    { ...game, ...win } as unknown as CasinoGame,
  ]);
  renderWithStore(<MyTopWins byAmount={byAmount} />);
  screen.getByText('€2,500');
  screen.unmount();

  renderWithStore(<MyTopWins byMultiplier={byMultiplier} byAmount={byAmount} />);
  screen.getByText('x120');
  fireEvent.press(screen.getByText('€'));
  screen.getByText('€2,500');
});
