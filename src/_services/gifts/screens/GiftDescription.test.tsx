import { screen } from '@testing-library/react-native';
import { makeGift } from '@/testing/gift';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { GiftDescription } from './GiftDescription';

it.each([
  ['100% <i>bonus</i> <ul><li>Terms</li></ul>', 16],
  ['<div><p>&nbsp;</p><p>100% bonus</p><p>Terms</p></div>', 16],
  ['100% bonus<br>Terms<br>More', 16],
  ['100% bonus<p>Terms</p>', 16],
  ['<ul><li>Terms</li></ul><p>100% bonus</p>', 14],
])('renders only the first line of %s as a headline, unless a list precedes it', (description, fontSize) => {
  const gift = makeGift({ long_description: { description: { description } } });
  renderWithProviders(<GiftDescription gift={gift} headline={{ size: 'lg' }} />);
  expect(screen.getByText('100% bonus')).toHaveStyle({ fontSize });
  expect(screen.getByText(/^Terms/)).toHaveStyle({ fontSize: 14 });
});
