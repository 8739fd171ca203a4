import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { AsyncContent, Preloader } from '.';

const { INIT, PENDING, FULFILLED, REJECTED } = ERequestStatus;

const renderContent = (status: ERequestStatus, game?: string) => {
  const retry = jest.fn();
  renderWithProviders(
    <AsyncContent status={status} retry={retry} isBlank={!game} empty="No games">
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
  expect(screen.UNSAFE_getByType(Preloader)).toBeTruthy();
});

test('retries after a failure', () => {
  const { retry } = renderContent(REJECTED);
  fireEvent.press(screen.getByText('Try again'));
  expect(retry).toHaveBeenCalledTimes(1);
});
