import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Icon } from './Icon';

it('is hidden from screen readers unless it has a label', () => {
  renderWithProviders(
    <>
      <Icon name="star" aria-label="Favourite" />
      <Icon name="star" />
    </>,
  );
  expect(screen.getAllByRole('img')).toEqual([screen.getByLabelText('Favourite')]);
});
