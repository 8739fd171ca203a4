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

it('shows a placeholder only for pictures that take a while to load', () => {
  const hasPlaceholder = () => screen.UNSAFE_queryByType(THEME.Placeholder) !== null;
  const wait = () => act(() => jest.advanceTimersByTime(1000));

  renderWithProviders(<ImageLazyLoader src={{ uri: 'late' }} />);
  wait();
  expect(hasPlaceholder()).toBe(true);
  act(() => mockPicture.onLoad?.());
  expect(hasPlaceholder()).toBe(false);

  screen.rerender(<ImageLazyLoader src={{ uri: 'quick' }} />);
  act(() => mockPicture.onLoad?.());
  wait();
  expect(hasPlaceholder()).toBe(false);

  screen.rerender(<ImageLazyLoader src={{}} />);
  expect(hasPlaceholder()).toBe(true);
});
