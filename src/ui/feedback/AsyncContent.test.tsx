/*
 * Tests which state `AsyncContent` shows for a status and how often it retries. The cases render
 * through `renderContent`, which counts a missing game as blank content and returns the retry mock
 * with the texts on screen. The network listener is mocked, so a test can report a connection by
 * calling the registered callback.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { onNetworkBack } from '@/platform/reachability';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { AsyncContent, Preloader } from '.';

jest.mock('@/platform/reachability', () => ({
  ...jest.requireActual('@/platform/reachability'),
  onNetworkBack: jest.fn(),
}));

const { INIT, PENDING, FULFILLED, REJECTED } = ERequestStatus;

const renderContent = (status: ERequestStatus, game?: string, waitsForPress = false) => {
  const retry = jest.fn();
  renderWithProviders(
    <AsyncContent status={status} retry={retry} waitsForPress={waitsForPress} isBlank={!game} empty="No games">
      <Text>{game}</Text>
    </AsyncContent>,
  );
  return { retry, texts: screen.queryAllByText(/./).map(({ props }) => props.children) };
};

test.each([
  ['says that nothing is there', FULFILLED, undefined, ['No games']],
  ['shows what is there', FULFILLED, 'Cherry Parade', ['Cherry Parade']],
  ['keeps it while newer content is loading', PENDING, 'Cherry Parade', ['Cherry Parade']],
  ['keeps it if loading newer content fails', REJECTED, 'Cherry Parade', ['Cherry Parade']],
])('%s', (_, status, game, texts) => {
  expect(renderContent(status, game).texts).toEqual(texts);
});

test.each([INIT, PENDING])('shows the preloader with the status "%s"', (status) => {
  expect(renderContent(status).texts).toEqual([]);
  // The preloader has no text to find, so it is looked up by its type.
  expect(screen.UNSAFE_getByType(Preloader)).toBeTruthy();
});

test.each([
  ['when the network is back', false, 2],
  ['only when the player asks for it, if a payment could be repeated', true, 1],
])('retries after a failure %s', (_, waitsForPress, retries) => {
  // Removes the calls of earlier cases, since `lastCall` could otherwise return their callback
  // when this case registers none.
  jest.mocked(onNetworkBack).mockReset();
  const { retry } = renderContent(REJECTED, undefined, waitsForPress);
  // Skipped if nothing was registered. Otherwise this gives one retry and the press another, hence
  // 2 and 1.
  jest.mocked(onNetworkBack).mock.lastCall?.[0](true);
  fireEvent.press(screen.getByText('Try again'));
  expect(retry).toHaveBeenCalledTimes(retries);
});
