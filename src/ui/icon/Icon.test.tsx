import { screen } from '@testing-library/react-native';
import { draw } from '@/testing/draw';
import { Icon } from './Icon';

it('is heard only by its label', () => {
  draw(
    <>
      <Icon name="star" aria-label="Favourite" />
      <Icon name="star" />
    </>,
  );
  expect(screen.getAllByRole('img')).toEqual([screen.getByLabelText('Favourite')]);
});
