import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { playGame } from '@/_services/games/play';
import type { CasinoGame } from '@/_services/games/types';
import { history } from '@/core/routing/history';
import { showModal } from '@/system/modals/actions';
import { type GiftParts, makeGift } from '@/testing/gift';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { startSlices } from '@/testing/startSlices';
import { onboardingReducers } from '../onboarding/reducer';
import type { GiftType } from '../records';
import { giftsReducers } from '../reducer';
import { promoGiftsSaga } from '../sagas/gifts';
import { GiftAntiLooserCard } from '../screens/GiftAntiLooserCard';
import { Gift } from '.';

/** Log of opened modals ("+" if on top of another one), started games and closed modals. */
let events: string[];
let app: ReturnType<typeof startSlices>;

beforeEach(() => {
  for (const method of ['group', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  events = [];
  history.push('/');
  const listen = (state: unknown[] = [], action: { type: string }) => {
    if (showModal.match(action)) events.push(`${action.childModal ? '+' : ''}${action.modal.id}`);
    if (playGame.match(action)) events.push(`plays ${action.game.gid}`);
    return state as never;
  };
  const slices = { promoGifts: giftsReducers, onboarding: onboardingReducers, systemModal: listen };
  app = startSlices(slices, [promoGiftsSaga]);
});

const game = (gid: string) => ({ gid }) as CasinoGame;
const one = { games: [game('ronin')] };
const three = { games: [game('ronin'), game('dragon'), game('tomb')] };
const active = { is_activated: true };
const unmet = { activate_condition: { bets: { start_value: 0, end_value: 100, current_value: 50 } } };
const tournaments = (...slugs: string[]) => ({ tournaments: slugs.map((slug) => ({ slug, name: {} })) });

/** Presses the gift's button. Returns its text and all that follows. */
async function press(own: GiftParts, inModal = false) {
  const gift = makeGift(own);
  const close = () => void events.push('closes');
  renderWithProviders(
    <Provider store={app.store}>
      {inModal ? <GiftAntiLooserCard gift={gift} closeModal={close} /> : <Gift gift={gift} />}
    </Provider>,
  );
  const name = ['Play', 'Activate', 'Collect'].find((text) => screen.queryByRole('button', { name: text }));
  if (!name) return [];
  fireEvent.press(screen.getByRole('button', { name }));
  const [request] = app.takeCalls();
  if (request) events.push(request.operation);
  await act(async () => (own.id === 'failing' ? request?.fail() : request?.answer({})));
  const { pathname } = history.location;
  return [name, ...events, ...(pathname === '/' ? [] : [pathname])];
}

it.each<[type: GiftType, own: GiftParts, ...follows: string[]]>([
  ['cash_bonus', {}, 'Activate', 'giftDetails'],
  ['user_offer', {}, 'Activate', 'acceptGift'],
  ['user_offer', { deposit: 1000 }, 'Activate', 'giftAttention'],
  ['user_offer', { deposit: 1000, deposit_fulfilled: true }, 'Activate', 'acceptGift'],
  ['user_offer', unmet, 'Collect'],
  ['sport_quest', {}, 'Activate', 'acceptGift'],
  ['tournament_booster', {}, 'Activate', 'giftDialogSelectTournament'],
  ['extra_cashback', {}, 'Activate', 'acceptGift', 'giftExtraCashBackActivated'],
  ['extra_cashback', { is_accepted: true, cashback_amount: 0 }, 'Collect'],
  ['extra_cashback', { ...active, cashback_available: true }, 'Collect', 'giftExtraCashBackCollect'],
  ['raw_cashbonus', active],
  ['user_offer', { ...active, ...one }, 'Play', 'plays ronin'],
  ['cash_bonus', { ...active, ...three }, 'Play', 'giftSelectGame'],
  ['sport_quest', { ...active, ...one }, 'Play', 'plays ronin'],
  ['sport_quest', active, 'Play', '/sports'],
  ['tournament_booster', active, 'Play', '/casino-promo/tournaments'],
  ['tournament_booster', { ...active, ...tournaments('dash') }, 'Play', '/tournaments/dash'],
  ['tournament_booster', { ...active, ...tournaments('dash', 'cup') }, 'Play', 'giftDialogSelectTournament'],
  ['tournament_booster', { ...active, ...one }, 'Play', 'plays ronin'],
])('the button of a %s with %j', async (type, own, ...follows) => {
  expect(await press({ type, ...own })).toEqual(follows);
});

const present = { antiloser_present: true };

it.each<[type: GiftType, own: GiftParts, ...follows: string[]]>([
  ['user_offer', { ...active, ...one }, 'Play', 'plays ronin'],
  ['user_offer', { ...active, ...three }, 'Play', '+giftSelectGame'],
  ['user_offer', one, 'Play', 'acceptGift', 'closes', 'plays ronin'],
  ['user_offer', { ...one, deposit: 1000 }, 'Play', '+giftAttention'],
  ['user_offer', { ...one, ...unmet }, 'Play'],
  ['user_offer', { ...one, ...present }, 'Play', 'acceptGift', 'closes', 'plays ronin'],
  ['user_offer', { ...one, ...present, id: 'failing' }, 'Play', 'acceptGift', 'closes', '/account/promo'],
  ['cash_bonus', {}, 'Activate', 'acceptGift'],
  ['raw_cashbonus', { deposit: 1000 }, 'Activate', 'cashDepositGift', '/account/cashier'],
  ['raw_cashbonus', active],
  ['tournament_booster', {}, 'Activate', 'closes', '+giftDialogSelectTournament'],
  ['extra_cashback', { cashback_available: true }, 'Collect', 'closes', '+giftExtraCashBackCollect'],
  ['sport_quest', {}, 'Activate', 'acceptGift'],
  ['sport_quest', { ...active, ...one }, 'Play', 'closes', 'plays ronin'],
  ['sport_quest', active, 'Play', '/sports'],
])('the button of a new %s with %j', async (type, own, ...follows) => {
  expect(await press({ type, ...own }, true)).toEqual(follows);
});

it.each([
  ['starts the game of a new present that left the list before the accepting response', '/', 'plays ronin'],
  ['starts no game after the player has opened another page', '/account/cashier', undefined],
])('%s', async (_, page, follows) => {
  const card = <GiftAntiLooserCard gift={makeGift({ type: 'user_offer', ...one, ...present })} closeModal={() => {}} />;
  const { rerender } = renderWithProviders(<Provider store={app.store}>{card}</Provider>);
  fireEvent.press(screen.getByRole('button', { name: 'Play' }));
  rerender(<Provider store={app.store}>{null}</Provider>);
  history.push(page);
  await act(async () => app.takeCalls()[0]?.answer({}));
  expect(events).toEqual(follows ? [follows] : []);
});

it.each<[type: GiftType, own: GiftParts, ...opens: string[]]>([
  ['cash_bonus', {}, '+giftDetails'],
  ['user_offer', { freebet: { description: 'Bet once' } }, '+giftFreebetConditions'],
  ['user_offer', {}],
  ['tournament_booster', {}, '+giftDialogSelectTournament'],
  ['sport_quest', {}, 'sportQuestModal'],
  ['extra_cashback', {}, 'giftExtraCashBackDetails'],
])('the information about a new %s with %j', (type, own, ...opens) => {
  renderWithProviders(
    <Provider store={app.store}>
      <GiftAntiLooserCard gift={makeGift({ type, ...own })} closeModal={() => {}} />
    </Provider>,
  );
  const information = screen.queryByRole('button', { name: 'More' });
  if (information) fireEvent.press(information);
  expect(events).toEqual(opens);
});
