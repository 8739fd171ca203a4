import { act, screen } from '@testing-library/react-native';
import { THEME } from '@themes/94';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ImageLazyLoader } from './ImageLazyLoader';
import type { PictureProps } from './Picture';

let mockPicture: PictureProps;
jest.mock('./Picture', () => ({
  Picture(props: PictureProps) {
    mockPicture = props;
    return null;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows a placeholder and the name only for pictures that take a while to load', () => {
  const hasPlaceholder = () => {
    const isShown = screen.UNSAFE_queryByType(THEME.Placeholder) !== null;
    expect(screen.queryAllByText('Neon Ronin')).toHaveLength(isShown ? 1 : 0);
    return isShown;
  };
  const wait = () => act(() => jest.advanceTimersByTime(1000));

  renderWithProviders(<ImageLazyLoader name="Neon Ronin" src={{ uri: 'late' }} />);
  wait();
  expect(hasPlaceholder()).toBe(true);
  act(() => mockPicture.onLoad?.());
  expect(hasPlaceholder()).toBe(false);

  screen.rerender(<ImageLazyLoader name="Neon Ronin" src={{ uri: 'quick' }} />);
  act(() => mockPicture.onLoad?.());
  wait();
  expect(hasPlaceholder()).toBe(false);

  screen.rerender(<ImageLazyLoader name="Neon Ronin" src={{}} />);
  expect(hasPlaceholder()).toBe(true);
});
