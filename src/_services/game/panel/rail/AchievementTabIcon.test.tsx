/*
 * Checks the icon's colour with 4 of 5 achievements, and then with all 5.
 */
import { screen } from '@testing-library/react-native';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Icon } from '@/ui/icon';
import { AchievementTabIcon } from './AchievementTabIcon';

it('turns green with the last achievement, even while the counter still blinks for the one before', () => {
  const props = { showTab: false, clickHandler: () => {} };
  const getColor = () => screen.UNSAFE_getByType(Icon).props.color;
  const { rerender } = renderWithProviders(<AchievementTabIcon {...props} achieved={4} notAchieved={1} />);
  expect(getColor()).not.toBe('success-500');
  // The first render started the blinking, which is still running here, so the colour must not
  // depend on a new start.
  rerender(<AchievementTabIcon {...props} achieved={5} notAchieved={0} />);
  expect(getColor()).toBe('success-500');
});
